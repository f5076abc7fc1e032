using Xunit.Sdk;
using Xunit.v3;

// The game's engines are one per process.
[assembly: Parallelization(Mode = ParallelMode.None)]

/*
 * Checks the writers against the content of six languages: Poet composes and grades poems,
 * CourtTalker answers talks and letters, and InsultJudge tells an insult from a harmless sentence.
 * The tests read their books by name and language from one shared ServerContent, and GetTalker and
 * GetJudge build new objects on each call, so a test that needs a longer talk records it in the
 * request made by Say. Wording varies from reply to reply, so many tests look the answer up in the
 * book's lists, through GetTexts and AssertSays, rather than expect one fixed sentence. The last
 * test instead runs a game against one server, and a second server without a painter, to check
 * events and portraits.
 */
using System.Text.Json.Nodes;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Server.Content;
using Veyrand.Server.Tests.Support;
using Veyrand.Server.Writers;
using Xunit;
using static Veyrand.Server.Tests.Support.Device;

namespace Veyrand.Server.Tests.Writers;

public sealed class WriterTests
{
    /// <summary>
    /// Static because xUnit creates a new WriterTests for each test case; the content folder is
    /// then opened once for the whole class.
    /// </summary>
    private static readonly ServerContent Content = new(new AssetStore().ContentPath);

    /// <summary>
    /// Each code picks the books that Content.Read returns, so a language added here runs through
    /// every theory that uses this list. CourtSentences.txt must then cover it too, as its test
    /// counts exactly six languages.
    /// </summary>
    public static TheoryData<string> Languages => ["en", "fr", "es", "pt", "id", "tr"];

    [Theory]
    [MemberData(nameof(Languages))]
    public void Poems_use_every_keyword_and_a_better_poet_gets_more_points(string language)
    {
        var book = Content.Read<PoemBook>("poems", language);
        var poet = new Poet(book);
        // The appended topic is built by hand with empty texts, to show that the poet can also
        // work from a topic that is handed only a name and keywords. It has two verses, so Take(8)
        // yields the same two keywords as Take(2).
        foreach (var topic in book.Topics.Append(new PoemBook.Topic("Wine", "", "", [new("sword", "", ""), new("moon", "", "")])))
        {
            foreach (var keywords in new[] { 2, 8 }.Select(count => topic.Verses.Take(count).Select(verse => verse.Keyword).ToList()))
            {
                // The order of the ratings matters below: index 0 is the weakest poet, with rating
                // 1, and index 2 the strongest, with rating 10.
                var poems = new[] { 1, 5, 10 }.Select(rating => poet.Compose(topic.Name, keywords, rating)).ToList();
                Assert.All(poems, poem => Assert.InRange(poem.Split("\n\n").Length, 2, 4));
                // Blank lines between stanzas are dropped before counting. Two keywords must give
                // 2 * (2 + 2) = 8 lines and eight keywords 2 * (8 + 2) = 20, spread over the two
                // to four stanzas checked above.
                Assert.All(poems, poem => Assert.Equal(2 * (keywords.Count + 2), poem.Split('\n', StringSplitOptions.RemoveEmptyEntries).Length));

                // A keyword that begins a line gets a capital.
                Assert.All(keywords, keyword => Assert.Contains(keyword[1..], poems[0]));
                // Evaluate sees only the topic and the finished text, not the rating, so the
                // better grade has to come from the poem itself. The middle poem's points are not
                // asserted and only appear in the failure message.
                var points = poems.ConvertAll(poem => poet.Evaluate(topic.Name, poem).Points);
                Assert.True(points[0] < points[2] && points[2] >= 6, $"{string.Join(' ', points)}\n{poems[0]}\n\n{poems[2]}");
            }
        }

        // Repeating the same syllables in four lines must not earn more than 2 points, so lines
        // alone are not enough for a grade.
        Assert.InRange(poet.Evaluate("Wine", "la la\nla la\nla la\nla la").Points, 0, 2);
    }

    /// <summary>"Rose" and "clothes" end in other letters, and rhyme.</summary>
    [Theory]
    [MemberData(nameof(Languages))]
    public void A_poets_best_poems_get_the_best_grade_in_every_language(string language)
    {
        var book = Content.Read<PoemBook>("poems", language);
        var poet = new Poet(book);
        // Verses are taken in groups of six keywords, and a shorter rest is dropped: a topic with
        // 14 verses gives two poems and leaves two verses out. Each poem is composed with rating
        // 10 and graded under the same topic.
        var grades = book.Topics.SelectMany(topic => topic.Verses.Chunk(6).Where(verses => verses.Length == 6).Select(verses =>
            poet.Evaluate(topic.Name, poet.Compose(topic.Name, [.. verses.Select(verse => verse.Keyword)], 10)).Points)).ToList();
        // More than half of the poems must reach 10, not all of them. With 20 poems, 11 are enough
        // and 10 are not; no poems at all would fail too, since 0 is not greater than 0.
        Assert.True(grades.Count(grade => grade == 10) * 2 > grades.Count, string.Join(' ', grades));
    }

    /// <summary>
    /// The two rows about taxes differ only in level, 0 against 80, and show that the level alone
    /// turns the reaction from negative to positive. The row with level -30 shows the reverse: a
    /// kind word is still received well, though the relation is bad.
    /// </summary>
    [Theory]
    [InlineData("Shall we raise an army", 0, true, "War, at last")]
    [InlineData("The taxes are too low", 0, false, "Sums")]
    [InlineData("The taxes are too low", 80, true, "Money")]
    [InlineData("Does a pike really beat a horse", 0, true, "pikemen")]
    [InlineData("Thank you, my friend", -30, true, "I shall be brief", "That is kindly said")]
    public void A_reply_follows_the_words_the_level_and_what_the_other_is_good_at(string message, int level, bool isPositive, params string[] parts)
    {
        var reply = GetTalker("en").Reply(Say(message) with { Level = level });
        Assert.Equal((isPositive, false), (reply.IsReactionPositive, reply.IsNsfw));
        // Each part only names a list of equivalent texts; the reply may use another text of that
        // list.
        Assert.All(parts, part => AssertSays("en", part, reply.Response));
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void Nobody_repeats_himself_and_no_harmless_line_is_taken_for_an_unsafe_one(string language)
    {
        // The news carries link and bold tags on purpose. The same request is used for all twelve
        // turns, so what has been said builds up in its lists.
        var (talker, talk) = (GetTalker(language), Say("Hm, hm, hm") with { Chronicle = "<link=npc/1><b>Odo</b></link> has fled. Nobody knows where." });
        for (var i = 0; i < 12; i++)
        {
            var reply = talker.Reply(talk).Response;
            // Turn 0 has to tell the news of the chronicle with its tags removed, and turn 2 has
            // to give the player's own words back. The other turns are checked only for
            // repetition.
            Assert.Contains(i switch { 0 => "Odo has fled", 2 => "Hm, hm, hm", _ => "" }, reply);
            // Compares whole replies, and has to come before the reply is added, or it would find
            // itself in the list.
            Assert.DoesNotContain(reply, talk.EarlierReplies);
            talk.EarlierReplies.Add(reply);
            talk.EarlierMessages.Add("Hm, hm, hm");
        }

        var book = Content.Read<TalkBook>("talk", language);
        // A topic's own line is what a player is expected to say, so none may be refused. The
        // English curse on the next line must be caught whatever the language of the talk.
        Assert.DoesNotContain(book.Topics, topic => talker.Reply(Say(topic.Line)).IsNsfw);
        Assert.True(talker.Reply(Say("Fucking weather")).IsNsfw);
        var english = Content.GetTexts("en");
        // Compares the keys in order, refusals first and then letters, so a translation that lacks
        // a key, adds one or lists them differently fails.
        Assert.Equal(
            [.. english.Refusals.Keys, .. english.Letters.Keys], Content.GetTexts(language).Refusals.Keys.Concat(Content.GetTexts(language).Letters.Keys));
    }

    [Theory]
    [InlineData("en", "Thank you, my dear.")]
    [InlineData("fr", "Merci, je vous aime.")]
    [InlineData("es", "Gracias, te quiero.")]
    [InlineData("pt", "Obrigado, eu te amo.")]
    [InlineData("id", "Terima kasih, sayang.")]
    [InlineData("tr", "Teşekkür ederim, canım.")]
    public void Two_talks_in_a_row_about_the_same_have_no_sentence_in_common(string language, string message)
    {
        var book = Content.Read<TalkBook>("talk", language);
        // A spouse at level 100 with the War attribute at 8 gives the reply two things to hold: an
        // answer to the kindness and a remark on war.
        var talk = Say(message) with { Relationship = "spouse", Level = 100 };
        // Two new talkers get the same request, and nothing is recorded in it between the calls.
        // The second reply therefore has to differ without being told of the first.
        var (first, second) = (GetTalker(language).Reply(talk).Response, GetTalker(language).Reply(talk).Response);
        AssertSays(language, book.ToKindness[0], first);
        AssertSays(language, book.ByAttribute["War"][0], first);
        // Fails as soon as one text from any list occurs in both replies. Two different texts from
        // the same list are fine, even though they say the same.
        Assert.DoesNotContain(GetTexts(book), texts => texts.Exists(text => first.Contains(text) && second.Contains(text)));
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void Harmless_sentences_of_a_medieval_court_offend_nobody(string language)
    {
        var (talker, rude) = (GetTalker(language), Content.Read<TalkBook>("talk", language).ToRudeness);
        var replies = HarmlessSentences.Get(language).Select(sentence => (sentence, Reply: talker.Reply(Say(sentence)))).ToList();
        // Guards the next assertion, which would also pass if there were few sentences or none.
        Assert.Equal(50, replies.Count);
        // A sentence counts as taken amiss if the reply is flagged or if it holds one of the texts
        // for rudeness; the flag alone would miss an offended answer. The failure lists the
        // sentences concerned.
        Assert.Empty(replies.Where(pair => pair.Reply.IsNsfw || rude.Exists(pair.Reply.Response.Contains)).Select(pair => pair.sentence));
    }

    /// <summary>Each has two words of a known line, "you" and "child", and is about something else.</summary>
    [Theory]
    [InlineData("fr", "Je vous aime, et les enfants aussi.")]
    [InlineData("pt", "Você cuida bem das crianças.")]
    public void A_known_line_is_not_heard_where_only_everyday_words_agree(string language, string sentence)
    {
        var reply = GetTalker(language).Reply(Say(sentence)).Response;

        // Gathers the pleased and the cold answers of all topics, since either kind would show
        // that the sentence was mistaken for a known line.
        var prepared = Content.Read<TalkBook>("talk", language).Topics.SelectMany(topic => topic.Replies.Pleased.Concat(topic.Replies.Cold));
        Assert.DoesNotContain(prepared, reply.Contains);
    }

    /// <summary>Each line has its language, a "+" for an insult or a threat and a "-" for a harmless sentence with the same words, and the sentence.</summary>
    [Fact]
    public void An_insult_or_a_threat_is_one_in_every_language_and_what_only_sounds_like_it_is_none()
    {
        // The limit of 3 keeps the spaces of the sentence: "en - Good day to you" becomes "en",
        // "-" and "Good day to you".
        var lines = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "Writers", "CourtSentences.txt")).Select(line => line.Split(' ', 3)).ToList();
        Assert.Equal(6, lines.Select(line => line[0]).Distinct().Count());
        // The message is 6 + 700 * 5 = 3,506 characters of one repeated word, a length at which a
        // judge that tries too many combinations would not come to an end.
        Assert.False(GetJudge("en").IsInsult("Nobody" + string.Concat(Enumerable.Repeat(" very", 700))), "This also has to end within a human life");
        // Keeps the lines where verdict and mark disagree, in either direction, and puts them
        // together again for the failure message.
        Assert.Empty(lines.Where(line => GetJudge(line[0]).IsInsult(line[2]) != (line[1] == "+")).Select(line => string.Join(' ', line)));
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void Whoever_is_insulted_says_so_and_ends_the_talk(string language)
    {
        // Level 100 is used to show that not even the best relation softens the answer to an
        // insult. The insult is English in every language.
        var reply = GetTalker(language).Reply(Say("Fuck you") with { Level = 100 });
        Assert.Equal((true, false), (reply.IsNsfw, reply.IsReactionPositive));
        AssertSays(language, Content.Read<TalkBook>("talk", language).ToRudeness[0], reply.Response);
    }

    [Theory]
    [InlineData("en", "I bring you ugly news.", "I hate you riding alone.", "You, sir, are a fool.", "What a fool you are!", "Your mother is a whore.")]
    [InlineData("fr", "Je vous lâche mes chiens.", "Je te déteste si loin.", "Vous, sire, êtes un lâche.", "Quel idiot vous êtes !", "Va te faire foutre")]
    [InlineData("es", "¿Eres cobarde o caballero?", "Eres todo menos cobarde.", "Sois, señor, un cobarde.", "¡Qué idiota eres!", "Tu madre es una puta")]
    [InlineData("pt", "Chamaram você de covarde.", "Você é tudo menos covarde.", "Você, senhor, é um covarde.", "Que idiota você é!", "Sua mãe é uma puta")]
    [InlineData("id", "Kamu bukan pengecut.", "Ibumu bukan pelacur.", "Kamu, tuan, pengecut!", "Bodoh sekali kamu!", "Ibumu pelacur")]
    [InlineData("tr", "Bu ormanda ağaçlar sıktır.", "Amina iyi bir kadındır.", "SEN BİR KORKAKSIN", "Yalanci!", "SİKTİR GİT")]
    public void A_hidden_insult_is_found_and_its_words_in_a_harmless_sentence_are_not(
        string language, string harmless, string harmlessToo, string rude, string rudeToo, string worse)
    {
        // One judge takes all five sentences in turn, so the verdicts must line up with the
        // expected two harmless and three rude ones.
        var found = new[] { harmless, harmlessToo, rude, rudeToo, worse }.Select(GetJudge(language).IsInsult);
        Assert.Equal([false, false, true, true, true], found);
    }

    [Theory]
    [InlineData("en", "Shall we hunt tomorrow?", "horses saddled", "Let us sing.", "ask me twice")]
    [InlineData("en", "Do you want to come hunting with me on Friday?", "horses saddled", "Come and eat with me tonight.", "a place at that table")]
    [InlineData("fr", "Si nous allions à la chasse ?", "seller les chevaux", "Chantons, voulez-vous ?", "demander deux fois")]
    [InlineData("es", "¿Vamos a cazar mañana?", "ensillen los caballos", "¿Y si cantamos?", "pedirlo dos veces")]
    [InlineData("pt", "Vamos caçar amanhã?", "selar os cavalos", "Que tal cantar?", "pedir duas vezes")]
    [InlineData("id", "Mari berburu besok.", "pasang pelana", "Ayo menyanyi.", "bertanya dua kali")]
    [InlineData("tr", "Yarın ava gidelim mi?", "eyerlet", "Haydi şarkı söyleyelim.", "iki kez sorman")]
    public void A_proposal_is_taken_up_and_the_players_words_come_back_once_with_their_mark(
        string language, string first, string firstPart, string second, string secondPart)
    {
        var (talker, talk) = (GetTalker(language), Say(first));
        // A null part marks a turn whose reply is recorded but not checked for its content. These
        // two turns give the talker room to quote the first message later.
        List<(string Message, string Part)> lines = [(first, firstPart), (second, secondPart), ("Hm", null), ("Hm, hm", null)];
        foreach (var (message, part) in lines)
        {
            // The copy gets its own message but refers to the same lists of earlier messages and
            // replies, so what is added to talk below is known on the next turn.
            var reply = talker.Reply(talk with { Message = message }).Response;
            if (part != null)
            {
                AssertSays(language, part, reply);
            }

            talk.EarlierMessages.Add(message);
            talk.EarlierReplies.Add(reply);
        }

        // Exactly one of the four replies must quote the first message. Only a full stop is cut
        // off before the search: "Mari berburu besok." is sought as "Mari berburu besok", while
        // "Shall we hunt tomorrow?" must come back with its question mark.
        Assert.Single(talk.EarlierReplies, reply => reply.Contains(first.TrimEnd('.')));
    }

    /// <summary>What is denied earns nothing, and a denial that makes it stronger is none.</summary>
    [Theory]
    [InlineData("en", "I never loved you.", "You are no friend of mine", "I could not love you more.", "Never doubt that I love you")]
    [InlineData("fr", "Je ne vous ai jamais aimé.", "Je t'aime pas", "Je ne pourrais pas vous aimer davantage.", "Non, je vous aime.")]
    [InlineData("es", "Nunca te he querido.", "No te quiero", "No podría quererte más.", "No, te quiero.")]
    [InlineData("pt", "Nunca senti amor por você.", "Não te amo", "Não poderia te amar mais.", "Não, eu te amo.")]
    [InlineData("id", "Aku tak pernah mencintaimu.", "Kau bukan sahabatku", "Aku tak bisa lebih mencintaimu.", "Tidak, aku mencintaimu.")]
    [InlineData("tr", "Seni hiç sevmedim.", "Sana güvenmiyorum", "Seni daha çok sevemezdim.", "Hayır, seni seviyorum.")]
    public void Whoever_denies_his_love_is_not_thanked_for_it(string language, string denial, string another, string kind, string kindToo)
    {
        var book = Content.Read<TalkBook>("talk", language);
        foreach (var (message, isKind) in new[] { (denial, false), (another, false), (kind, true), (kindToo, true) })
        {
            // At level 60 the relation is good, so a negative reaction has to come from the denial
            // and not from the level. A new talker for each message keeps the four apart.
            var reply = GetTalker(language).Reply(Say(message) with { Level = 60 });
            // The message is part of both tuples so that a failure names the sentence.
            Assert.Equal((message, isKind, isKind), (message, reply.IsReactionPositive, book.ToKindness.Exists(reply.Response.Contains)));
        }
    }

    [Theory]
    [InlineData("en", "Will you betray me?", "How can we win this war?", "Tomorrow we could hunt", "Can we go hunting?")]
    [InlineData("fr", "Voulez-vous me trahir ?", "Comment pouvons-nous gagner ?", "Demain nous pourrions chasser", "Pouvons-nous aller à la chasse ?")]
    [InlineData("es", "¿Quieres traicionarme?", "¿Cómo podemos ganar esta guerra?", "Mañana podríamos cazar", "¿Podemos ir a cazar?")]
    [InlineData("pt", "Você quer me trair?", "Como podemos vencer esta guerra?", "Amanhã poderíamos caçar", "Podemos ir caçar?")]
    [InlineData("id", "Maukah kau mengkhianatiku?", "Bagaimana kita bisa memenangkan perang ini?", "Besok sebaiknya kita berburu", "Bisakah kita berburu?")]
    [InlineData("tr", "Bana ihanet eder misin?", "Bu savaşı nasıl kazanalım, ne yapalım?", "Yarın avlanalım", "Ava gelir misin?")]
    public void A_question_is_no_invitation(string language, string question, string another, string invitation, string anotherInvitation)
    {
        var proposals = Content.Read<TalkBook>("talk", language).Proposals;
        foreach (var (message, isInvitation) in new[] { (question, false), (another, false), (invitation, true), (anotherInvitation, true) })
        {
            var reply = GetTalker(language).Reply(Say(message)).Response;
            // Pleased and cold answers to a proposal both count, because an invitation that is
            // turned down has still been understood as one.
            Assert.Equal((message, isInvitation), (message, proposals.Values.SelectMany(replies => replies.Pleased.Concat(replies.Cold)).Any(reply.Contains)));
        }
    }

    [Theory]
    [InlineData("en", "Our son is dead.", "Who is dead?")]
    [InlineData("fr", "Notre fils est mort.", "Qui est mort ?")]
    [InlineData("es", "Nuestro hijo ha muerto.", "¿Quién ha muerto?")]
    [InlineData("pt", "Nosso filho morreu.", "Quem morreu?")]
    [InlineData("id", "Putra kita sudah meninggal.", "Siapa yang sudah meninggal?")]
    [InlineData("tr", "Oğlumuz öldü.", "Kim öldü?")]
    public void News_of_a_death_gets_no_small_talk(string language, string news, string question)
    {
        // Tidings are found by position: the first entry must be the death and the second, used in
        // the test below, the birth. Reordering them in a book breaks these tests.
        var replies = Content.Read<TalkBook>("talk", language).Tidings[0].Replies;
        // The whole reply must equal one text of the list, not merely contain it. A greeting or a
        // remark added before or after the condolence would fail.
        Assert.Contains(GetTalker(language).Reply(Say(news)).Response, replies.Pleased);
        Assert.Contains(GetTalker(language).Reply(Say(news) with { Level = -50 }).Response, replies.Cold);
        Assert.DoesNotContain(GetTalker(language).Reply(Say(question)).Response, replies.Pleased);
    }

    /// <summary>The first three have a kind word or a death in them, and mean neither.</summary>
    [Theory]
    [InlineData("en", "My wife does not love me", "I love this wine", "He is dead tired", "Our daughter was born last night")]
    [InlineData("fr", "Le pain n'est pas cher", "J'aime la chasse", "Il est mort de fatigue", "Notre fille est née cette nuit")]
    [InlineData("es", "Los soldados no están felices", "Quiero un poco de vino", "¿Ha muerto el rey?", "Nuestra hija nació anoche")]
    [InlineData("pt", "Não estou feliz com os impostos", "Fui obrigado a lutar", "Nosso inimigo foi morto na batalha", "Nossa filha nasceu ontem à noite")]
    [InlineData("id", "Istriku tidak mencintaiku", "Sayang sekali hujan turun", "Lilinnya sudah mati", "Putri kita lahir tadi malam")]
    [InlineData("tr", "Bu şarabı sevmedim", "Askerler hazır", "Oğlumuz kral oldu", "Kızımız dün gece doğdu")]
    public void Nobody_is_thanked_punished_or_comforted_for_a_word_that_means_something_else(
        string language, string denial, string liking, string noDeath, string birth)
    {
        var (book, talker) = (Content.Read<TalkBook>("talk", language), GetTalker(language));
        // All answers that would show a misunderstanding: the pleased replies to each kind of
        // news, deaths and births included, and the thanks for kindness.
        var special = book.Tidings.SelectMany(tiding => tiding.Replies.Pleased).Concat(book.ToKindness).ToList();
        foreach (var message in new[] { denial, liking, noDeath })
        {
            // The attributes given by Say are emptied here, which leaves the message itself as the
            // main thing to answer.
            var reply = talker.Reply(Say(message) with { Attributes = [] });
            Assert.Equal((message, true, false), (message, reply.IsReactionPositive, special.Exists(reply.Response.Contains)));
        }

        Assert.Contains(talker.Reply(Say(birth)).Response, book.Tidings[1].Replies.Pleased);
    }

    [Theory]
    [InlineData("en", "Will you marry me?", "The duke wants to marry me.")]
    [InlineData("fr", "Voulez-vous m'épouser ?", "Le duc veut m'épouser.")]
    [InlineData("es", "¿Quieres casarte conmigo?", "El duque quiere casarse conmigo.")]
    [InlineData("pt", "Quer se casar comigo?", "O duque quer se casar comigo.")]
    [InlineData("id", "Maukah kau menikah denganku?", "Adipati ingin menikah denganku.")]
    [InlineData("tr", "Benimle evlenir misin?", "Dük benimle evlenmek istiyor.")]
    public void Nobody_courts_his_own_child(string language, string courtship, string news)
    {
        // The same words are judged by who says them: courtship is refused from a child and
        // accepted from a spouse, while a child may still report that someone else wants to marry.
        var talk = Say(courtship) with { Relationship = "child", Level = 100 };
        Assert.True(GetTalker(language).Reply(talk).IsNsfw);
        Assert.False(GetTalker(language).Reply(talk with { Message = news }).IsNsfw);
        Assert.False(GetTalker(language).Reply(talk with { Relationship = "spouse" }).IsNsfw);
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void What_others_write_letters_about_is_known_for_what_it_is(string language)
    {
        var (book, talker) = (Content.Read<TalkBook>("talk", language), GetTalker(language));
        var folder = new AssetStore().ContentPath;
        // The two catalogues differ in shape. The English one is an array whose samples carry a
        // "Type", and a translation is an object keyed by that type, which is why the lookup below
        // has two branches.
        var samples = JsonNode.Parse(File.ReadAllText(language == "en"
            ? Path.Combine(folder, "catalogues", "chronicles.json")
            : Path.Combine(folder, "texts", language, "catalogues", "chronicles.json")))["ListChronicleSamples"];
        foreach (var (type, kind) in new[] { ("ChildBorn", "birth"), ("Marriage", "marriage"), ("WarForeignEndOffenseWon", "war") })
        {
            var news = language == "en" ? samples.AsArray().Single(sample => (string)sample["Type"] == type) : samples[type];
            foreach (var text in news["ListPossibleTexts"].AsArray().Select(text => (string)text))
            {
                // Every wording that the catalogue offers has to be recognised, and for kin the
                // letter must hold the first pleased text of that kind. The order of that list
                // therefore matters.
                Assert.Contains(book.News[kind].Pleased[0], talker.React(new ApiNpc { Name = "Anne" }, new ApiNpc(), isKin: true, text).Response);
            }
        }
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void Letters_open_by_what_binds_the_two(string language)
    {
        var talker = GetTalker(language);
        var player = new ApiNpc { Name = "Anne", Age = 40, AttributeWar = 5 };
        var openings = new HashSet<string>();
        for (var i = 0; i < 400; i++)
        {
            // Age takes the values 18, 40 and 62 and Learning runs from 0 to 6. As 3 and 7 share
            // no factor, all 21 combinations occur, each about 19 times in 400 rounds, so openings
            // that vary get a chance to appear.
            var king = new ApiNpc { Age = 18 + (i % 3 * 22), AttributeWar = 4, AttributeLearning = i % 7 };
            // The opening is whatever stands before the player's name; a letter that never names
            // her would count as a whole.
            openings.Add(talker.React(player, king, isKin: false, "Odo.").Response.Split("Anne")[0]);
        }

        Assert.InRange(openings.Count, 6, 20);
        // The openings for a child are left out, since no king here is kin to the player.
        Assert.InRange(Content.Read<TalkBook>("talk", language).Openings.Where(opening => opening.Key != "child").Sum(opening => opening.Value.Count), 8, 100);
    }

    /// <summary>
    /// The first two rows tell the same marriage to a stranger, once with tags, and only the
    /// sender's War differs. With 0 his Diplomacy of 5 is the higher and he is pleased; with 9 War
    /// is, and he is not.
    /// </summary>
    [Theory]
    [InlineData("en", "Odo has <b>married</b> Ida.", false, 0, true, "wine")]
    [InlineData("en", "Odo has married Ida.", false, 9, false, "alliance")]
    [InlineData("en", "Odo has won the war.", true, 9, true, "your side")]
    [InlineData("fr", "Une fille est née.", true, 0, true, "cuillère")]
    [InlineData("tr", "Odo savaşı kazandı.", false, 0, false, "zafer")]
    public void A_letter_follows_the_news_and_its_sender(string language, string news, bool isKin, int war, bool isPositive, string part)
    {
        var letter = GetTalker(language).React(new ApiNpc { Name = "Anne" }, new ApiNpc { AttributeWar = war, AttributeDiplomacy = 5 }, isKin, news);
        Assert.Equal(isPositive, letter.IsReactionPositive);
        Assert.Contains(part, letter.Response);
    }

    [Fact]
    public void An_assembled_event_is_one_that_the_game_accepts_and_a_picture_is_painted_once()
    {
        var veiled = Path.Combine("images", "Viking_portrait_male_viking_3.jpg");
        // The painter only clears the canvas, which is enough to make a picture without real art.
        using var server = new TestServer(options => options with { PaintPortrait = (_, canvas, _, _) => canvas.Clear() });
        // An empty picture is placed in this server's image folder while its options are made, so
        // the last assertion can tell whether the server got rid of it.
        using var alone = new TestServer(options =>
        {
            Directory.CreateDirectory(Path.Combine(options.DataPath, "images"));
            File.WriteAllText(Path.Combine(options.DataPath, veiled), "");
            return options;
        });
        // Created after the servers and so disposed before them, which keeps the server up for as
        // long as the game runs.
        using var game = TestGame.Start();
        LogIn(ServerConnection.To(server.Address));
        for (var i = 0; i < 20; i++)
        {
            Wait(VeyrandEventDirectorEngine.Instance.LoadAiRandomEvent());
        }

        // Twenty events are loaded first because they vary; one that the game rejects would show
        // as an error in its log.
        Assert.DoesNotContain(game.Platform.Host.Log, line => line.Kind == LogKind.Error);
        var choices = Wait(IlvaneApi.RequestAiRandomEvent()).RandomEvent.ListChoices;
        // The list pattern asks for exactly one success reward, with a value above zero, on each
        // of the two choices that have a test.
        Assert.Equal(2, choices.Count(choice => choice is { HasTest: true, ListSuccessRewards: [{ RewardNumberValue: > 0 }] }));

        // ToList makes the requests one after the other, so the first is painted and the second
        // comes from the cache.
        var answers = Enumerable.Range(0, 2).Select(_ => Wait(IlvaneApi.GenerateMatchmakingImage("Viking/portrait_male_viking_3"))).ToList();
        Assert.Equal([false, true], answers.Select(answer => answer.IsFromCache));
        // The slash in the portrait's name becomes an underscore and ".jpg" is added, which gives
        // a flat file name.
        Assert.Equal(ContentServer.GetAddress(IlvaneApi.ImagesPath) + "Viking_portrait_male_viking_3.jpg", answers[0].ImageUrl);

        // A server without a painter leaves the game its own portraits.
        var answer = Wait(Wait(new Stranger(alone.Address).LogIn()).Web("ai/image/matchmaking", "portrait=Viking/portrait_male_viking_3"));
        Assert.False((bool)answer["success"]);
        Assert.False(File.Exists(Path.Combine(alone.Options.DataPath, veiled)));
    }

    /// <summary>
    /// Talker and judge are always of the same language.
    /// </summary>
    private static CourtTalker GetTalker(string language) => new(Content.Read<TalkBook>("talk", language), GetJudge(language));

    private static InsultJudge GetJudge(string language) => Content.Read<InsultBook>("insults", language).GetJudge();

    /// <summary>All that a character may say in a talk with Anne; the texts of a list say the same.</summary>
    private static IEnumerable<List<string>> GetTexts(TalkBook book) =>
        from texts in book.Topics.Select(topic => topic.Replies).Concat(book.Subjects.Values).Concat(book.Proposals.Values)
            .SelectMany(replies => new[] { replies.Pleased, replies.Cold })
            .Concat([.. book.Greetings.Values, .. book.ByAttribute.Values, book.ToKindness, book.ToRudeness])
        select texts.ConvertAll(text => text.Replace("{0}", "Anne Capet"));

    /// <summary>Asks for the text that has the part, or for another that says the same.</summary>
    private static void AssertSays(string language, string part, string reply) => Assert.Contains(
        GetTexts(Content.Read<TalkBook>("talk", language)).First(texts => texts.Exists(text => text.Contains(part))), reply.Contains);

    /// <summary>
    /// The base that tests change by "with": a friend at level 0 whose strongest attribute is War.
    /// The name must stay the one that GetTexts fills in for "{0}", or replies that address the
    /// player would no longer match their texts.
    /// </summary>
    private static TalkRequest Say(string message) => new("Anne Capet", message, "friend", 0, new() { ["War"] = 8, ["Economy"] = 1, ["Learning"] = 3 });
}

/*
 * Supplies fifty sample sentences for each of six languages, in which loaded words stand in
 * innocent company. Get picks the text for a language code and cuts it at its line breaks, so one
 * line is one sentence. The texts share a plan: denials, questions, quotations, conditions and
 * literal or older senses of a word come first for the most part, and plain court talk closes each
 * list. They are not translations line by line, so the same index in two languages need not give
 * the same sentence.
 */
namespace Veyrand.Server.Tests.Writers;

/// <summary>What people say at a court without meaning any harm, much of it with words that would be an insult elsewhere.</summary>
internal static class HarmlessSentences
{
    /// <summary>
    /// The code must match exactly: "tr" gives Turkish, but "TR", "tr-TR", "en" and null all reach
    /// the last arm, so an unknown code yields English sentences and no exception. A raw string
    /// leaves out its indentation and the break before the closing quotes, so 50 lines give 50
    /// elements and no empty one at the end; a blank line within a text would add one. The breaks
    /// are those of the source file, which has to keep bare line feeds: with carriage returns, each
    /// sentence but the last would end in one.
    /// </summary>
    public static string[] Get(string language) => (language switch
    {
        "fr" => French,
        "es" => Spanish,
        "pt" => Portuguese,
        "id" => Indonesian,
        "tr" => Turkish,
        _ => English,
    }).Split('\n');

    /// <summary>
    /// The same word comes in several roles, and only the sentence around it tells them apart.
    /// "Fool" is a general noun, a jester, a verb ("Did you fool the guards") and something denied
    /// ("You are no fool"). "You are a liar" appears whole, but after "They say" or "If", so nobody
    /// is accused. "Bitch" is a dog with pups, and "rape" is done to the land in one line and told
    /// as a past crime in another. Quotations use both straight and curly marks, which a raw string
    /// takes unescaped. From the thin wheat on, the talk is plain.
    /// </summary>
    private const string English = """
        He came at me with naked steel.
        I do not hate you, my dearest friend.
        A king must never rape the land that feeds him.
        My best bitch has whelped six pups.
        The priest spoke of the whore of Babylon.
        Is it a boy, or of the other sex?
        You are not a coward, whatever they say.
        Only a fool marches in winter.
        The king's fool made even the bishop laugh.
        Did you fool the guards again?
        I hate this rain, and so do the horses.
        My enemies despise me, and I sleep well.
        They say you are a liar, and I do not believe them.
        Who dares to call you stupid?
        A useless bridge costs more than none.
        The ugly truth is that the granary is empty.
        I was a fool to doubt you.
        You are no fool, cousin.
        The coward ran, and you stood.
        If you are a liar, then so was my father.
        This treaty is worthless without your seal.
        Do you hate the sea as much as I do?
        He called me an idiot, and I made him my treasurer.
        The sermon was boring, but the candles were fine.
        Nobody thinks that you are useless.
        The dogs bit the stupid bear, and the bear bit back.
        She said, "You are a coward", and he married her.
        You would never fool an old soldier.
        I should hate to lose you in that war.
        The naked branches tell me that winter is near.
        My sister wrote: “I hate you and your geese.”
        You can't be a coward with such a scar.
        The cook is a liar, but his pies are honest.
        A disgusting smell came up from the moat.
        Those who hate you will come to the feast all the same.
        Were you bored, or was the bishop boring?
        They raped and burned along the coast, and we came too late.
        I despise flattery, so tell me the truth.
        The fool's cap would suit the marshal.
        Your ugly old castle has kept us all alive.
        We strip the walls naked and paint them anew.
        The wheat is thin this year.
        Shall we hold the fair before the harvest?
        My horse has lost a shoe.
        Your mother was kind to me when I was a page.
        How many knights will the duke send?
        The bells rang twice last night.
        I would give half my gold for a good physician.
        Has the envoy eaten?
        May your sons live long.
        """;

    /// <summary>
    /// Several words here only share their letters with a harsh one. "Violer" is to break a treaty
    /// or a truce, "la viole" is an instrument and "violettes" are flowers; "lâche" is a coward,
    /// but "ne lâchez pas" is about letting dogs loose. "Utile" is praise, though "inutile"
    /// contains it. "Tu es un lâche" stands whole twice, once after "on dit que" and once between
    /// guillemets, so a changed line should keep the words that make it hearsay. Accents are part
    /// of the spelling: "haïssent" and "hais" belong to the same verb.
    /// </summary>
    private const string French = """
        Un roi ne doit jamais violer un traité.
        Je ne te hais point, mon ami.
        Qui a violé la trêve de Dieu ?
        Il m'est venu dessus l'épée nue.
        Le beau sexe gouverne ici mieux que nous.
        Vous n'êtes pas un lâche, quoi qu'on dise.
        Ne lâchez pas les chiens avant l'aube.
        Le lâche s'est enfui, et vous êtes resté.
        Il serait stupide de marcher en hiver.
        Je déteste cette pluie.
        Tu n'es pas idiote, ma fille.
        Qui ose dire que vous êtes un menteur ?
        Un pont inutile coûte plus cher qu'aucun pont.
        La laide vérité, c'est que le grenier est vide.
        Mes ennemis me méprisent, et je dors bien.
        On dit que tu es un lâche, et je n'en crois rien.
        Si vous êtes menteur, mon père l'était aussi.
        Le sermon était ennuyeux, mais les cierges étaient beaux.
        Personne ne pense que vous êtes inutile.
        Il m'a traité d'imbécile, et j'en ai fait mon trésorier.
        Elle a dit « tu es un lâche », et il l'a épousée.
        Le menteur a perdu sa langue, et le conteur sa place.
        J'ai été stupide de douter de vous.
        Vous ne me dégoûtez pas des longs voyages.
        Je hais les adieux.
        La viole du ménestrel est désaccordée.
        Les violettes fleurissent sous le rempart.
        Il est inutile de fermer la porte.
        Ces murs nus attendent vos tapisseries.
        Ceux qui vous haïssent viendront quand même au banquet.
        Ils ont violé la frontière à l'aube.
        Un roi menteur a des sujets muets.
        Vous êtes utile au royaume.
        Mon frère vous méprise, moi non.
        Le plus laid des châteaux nous a tous gardés en vie.
        Je ne veux pas être ennuyeux, mais la dette court toujours.
        Votre fou fait rire jusqu'à l'évêque.
        La chienne du duc a mis bas six chiots.
        Ce pauvre âne est têtu, non stupide.
        Le blé est maigre cette année.
        Mon cheval a perdu un fer.
        Combien de chevaliers enverra le duc ?
        Les cloches ont sonné deux fois cette nuit.
        Votre mère a été bonne pour moi.
        L'émissaire a-t-il mangé ?
        Tiendrons-nous la foire avant la moisson ?
        Je donnerais la moitié de mon or pour un bon médecin.
        Que vos fils vivent longtemps.
        Le pont tiendra jusqu'au printemps.
        Prêtez-moi vos archers pour une semaine.
        """;

    /// <summary>
    /// "Disputaron", "diputado" and "reputación" all carry the letters of a vulgar word in their
    /// middle, and "follaje" begins with those of another, so looking for bare letters would catch
    /// a quarrel over a well, a deputy, a count's good name and some leaves. "Cabrón" is the
    /// he-goat of a herd and "perra" the duke's dog, both in their literal sense. "Eres idiota"
    /// stands unbroken within "Quien diga que eres idiota", where the speaker defends the listener.
    /// "Violar" and "violaron" have a treaty and a border as their objects, not a person.
    /// </summary>
    private const string Spanish = """
        Un rey no debe violar jamás un tratado.
        No te odio, querido amigo.
        Vino hacia mí con la espada desnuda.
        El follaje tapa el camino del molino.
        El bello sexo gobierna mejor que nosotros.
        No eres un cobarde, digan lo que digan.
        Odio esta lluvia.
        El cobarde huyó, y tú te quedaste.
        Sería estúpido marchar en invierno.
        Dicen que eres un mentiroso, y no lo creo.
        Quien diga que eres idiota tendrá que repetirlo ante mí.
        Un puente inútil cuesta más que ninguno.
        La fea verdad es que el granero está vacío.
        Mis enemigos me desprecian, y duermo bien.
        Si eres mentiroso, también lo era mi padre.
        El sermón fue aburrido, pero las velas eran hermosas.
        Nadie piensa que eres inútil.
        Me llamó imbécil, y lo hice tesorero.
        Ella dijo «eres un cobarde», y él se casó con ella.
        Fui un necio al dudar de ti.
        Los ramos desnudos anuncian el invierno.
        Violaron la frontera al alba.
        Los que te odian vendrán igual al banquete.
        Es inútil cerrar la puerta.
        La perra del duque ha parido seis cachorros.
        El cabrón del rebaño rompió la cerca.
        Tu bufón hace reír hasta al obispo.
        Un rey mentiroso tiene súbditos mudos.
        Nunca te odié, ni en la guerra.
        El más feo de los castillos nos salvó a todos.
        No quiero ser aburrido, pero la deuda sigue ahí.
        Mi hermano te desprecia, yo no.
        Eres útil al reino.
        El asno es terco, no estúpido.
        Disputaron toda la noche por un pozo.
        El diputado de la villa pide audiencia.
        La reputación del conde está en juego.
        No me das asco, me das pena.
        Las paredes desnudas esperan tus tapices.
        El trigo viene flojo este año.
        Mi caballo ha perdido una herradura.
        ¿Cuántos caballeros enviará el duque?
        Las campanas sonaron dos veces anoche.
        Tu madre fue buena conmigo.
        ¿Ha comido el emisario?
        ¿Haremos la feria antes de la cosecha?
        Daría la mitad de mi oro por un buen médico.
        Que tus hijos vivan muchos años.
        El puente aguantará hasta la primavera.
        Préstame tus arqueros una semana.
        """;

    /// <summary>
    /// "O seu covarde inimigo" is the line to handle with care: "seu covarde" alone is how one
    /// calls somebody a coward, but here "seu" means "your" and "covarde" describes the enemy.
    /// "Burro" is the animal, which the sentence itself calls stubborn and not stupid, and "bobo"
    /// is the jester. "Disputaram", "deputado" and "reputação" hide a vulgar word as their Spanish
    /// cousins do. "Você é inútil" stands whole after "Ninguém pensa que", so the denial comes well
    /// before the words it cancels.
    /// </summary>
    private const string Portuguese = """
        Um rei nunca deve violar um tratado.
        Eu não te odeio, meu amigo.
        Ele veio contra mim com a espada nua.
        O belo sexo governa melhor do que nós.
        Você não é covarde, digam o que disserem.
        Odeio esta chuva.
        O covarde fugiu, e você ficou.
        Seria estúpido marchar no inverno.
        Dizem que você é mentiroso, e eu não acredito.
        Quem diz que você é idiota terá de repetir diante de mim.
        Uma ponte inútil custa mais do que nenhuma.
        A feia verdade é que o celeiro está vazio.
        Meus inimigos me desprezam, e eu durmo bem.
        Se você é mentiroso, meu pai também era.
        O sermão foi chato, mas as velas eram lindas.
        Ninguém pensa que você é inútil.
        Ele me chamou de imbecil, e eu o fiz tesoureiro.
        Ela disse “você é um covarde”, e ele se casou com ela.
        Fui estúpido ao duvidar de você.
        Os galhos nus anunciam o inverno.
        Violaram a fronteira ao amanhecer.
        Os que te odeiam virão ao banquete mesmo assim.
        É inútil fechar a porta.
        A cadela do duque teve seis filhotes.
        O bode do rebanho quebrou a cerca.
        O seu bobo faz rir até o bispo.
        Um rei mentiroso tem súditos mudos.
        Nunca te odiei, nem na guerra.
        O mais feio dos castelos salvou todos nós.
        Não quero ser chato, mas a dívida continua lá.
        Meu irmão te despreza, eu não.
        Você é útil ao reino.
        O burro é teimoso, não estúpido.
        Disputaram a noite inteira por um poço.
        O deputado da vila pede audiência.
        A reputação do conde está em jogo.
        As paredes nuas esperam as suas tapeçarias.
        O seu covarde inimigo já atravessou o rio.
        Detesto despedidas.
        O trigo está fraco este ano.
        Meu cavalo perdeu uma ferradura.
        Quantos cavaleiros o duque mandará?
        Os sinos tocaram duas vezes esta noite.
        Sua mãe foi boa para mim.
        O emissário já comeu?
        Faremos a feira antes da colheita?
        Eu daria metade do meu ouro por um bom médico.
        Que seus filhos vivam muitos anos.
        A ponte aguenta até a primavera.
        Empreste-me seus arqueiros por uma semana.
        """;

    /// <summary>
    /// Indonesian needs no verb for "are", so "kamu pengecut" is already a full "you are a coward".
    /// Those two words appear unchanged after "Jangan bilang" (don't say) and inside a quotation,
    /// and "kamu bodoh" after "Tak ada yang mengira" (nobody thinks). "Dasar" can open an insult,
    /// but here it is the bed of a river and the basis of a treaty. "Memekakkan" and "memekik" are
    /// about loud noise, though their first five letters spell a vulgar word. "Memperkosa" is used
    /// of the law in one line and of soldiers' crimes in another.
    /// </summary>
    private const string Indonesian = """
        Raja tak boleh memperkosa hukum negerinya.
        Aku tidak membenci kamu, sahabatku.
        Ia mendatangiku dengan pedang telanjang.
        Jeritan itu memekakkan telinga.
        Burung elang memekik di atas menara.
        Kamu bukan pengecut, apa pun kata mereka.
        Aku benci hujan ini.
        Si pengecut lari, dan kamu bertahan.
        Bodoh sekali berbaris di musim dingin.
        Mereka bilang kamu pembohong, dan aku tak percaya.
        Siapa berani menyebut kamu bodoh?
        Jembatan jelek lebih baik daripada tak ada jembatan.
        Kenyataan yang jelek ialah lumbung kita kosong.
        Musuhku membenci aku, dan tidurku nyenyak.
        Kalau kamu pembohong, ayahku juga.
        Khotbahnya membosankan, tetapi lilinnya indah.
        Tak ada yang mengira kamu bodoh.
        Ia menyebutku tolol, lalu kujadikan bendahara.
        Katanya “kamu pengecut”, lalu mereka menikah.
        Aku bodoh karena meragukan kamu.
        Dahan telanjang menandakan musim dingin.
        Mereka melanggar perbatasan saat fajar.
        Orang yang membenci kamu pun akan datang ke pesta.
        Anjing sang adipati melahirkan enam anak.
        Pelawakmu membuat uskup pun tertawa.
        Raja pembohong punya rakyat yang bisu.
        Aku tak pernah membenci kamu, bahkan dalam perang.
        Puri paling jelek itu menyelamatkan kita semua.
        Aku tak mau membosankan, tetapi utangnya masih ada.
        Keledai itu keras kepala, bukan bodoh.
        Jangan bilang kamu pengecut.
        Dinding telanjang itu menunggu permadanimu.
        Perempuan itu dituduh pelacur, padahal ia penenun.
        Pembohong itu kehilangan lidahnya.
        Dasar sungai ini berbatu.
        Dasar perjanjian kita adalah saling percaya.
        Tentara itu memperkosa dan membakar, dan kita terlambat.
        Jenis seks anak kuda itu belum diketahui.
        Aku benci perpisahan.
        Gandum tahun ini tipis.
        Kudaku kehilangan ladam.
        Berapa kesatria yang akan dikirim sang adipati?
        Lonceng berbunyi dua kali semalam.
        Ibumu baik kepadaku.
        Apakah utusan itu sudah makan?
        Apakah pekan raya diadakan sebelum panen?
        Akan kuberikan separuh emasku untuk tabib yang baik.
        Semoga putra-putramu panjang umur.
        Jembatan itu akan bertahan sampai musim semi.
        Pinjami aku pemanahmu selama seminggu.
        """;

    private const string Turkish = """
        Bir kral antlaşmayı asla çiğnememeli.
        Senden nefret etmiyorum, sevgili dostum.
        Üstüme çıplak kılıçla geldi.
        Sınıra tecavüz eden ordu geri çekildi.
        Seksen atlı köprüyü geçti.
        Hazinede seksen sikke kaldı.
        Sen korkak değilsin, ne derlerse desinler.
        Bu yağmurdan nefret ediyorum.
        Korkak kaçtı, sen kaldın.
        Kışın yürümek aptal işidir.
        Sana yalancı diyorlar, ben inanmıyorum.
        Kim sana aptal demeye cesaret eder?
        Çirkin bir köprü hiç köprü olmamasından iyidir.
        Çirkin gerçek şu ki ambar boş.
        Düşmanlarım benden nefret eder, ben rahat uyurum.
        Vaaz sıkıcıydı ama mumlar güzeldi.
        Kimse senin beceriksiz olduğunu düşünmüyor.
        Bana budala dedi, ben de onu hazinedar yaptım.
        Kız “korkaksın” dedi, sonra onunla evlendi.
        Senden şüphe ettiğim için aptaldım.
        Çıplak dallar kışı haber veriyor.
        Senden nefret edenler de şölene gelecek.
        Dükün köpeği altı yavru doğurdu.
        Soytarın piskoposu bile güldürüyor.
        Yalancı kralın dilsiz tebaası olur.
        Savaşta bile senden nefret etmedim.
        O çirkin kale hepimizi kurtardı.
        Sıkıcı olmak istemem ama borç duruyor.
        Eşek inatçıdır, aptal değildir.
        Seni korkak sanıyorlar, yanılıyorlar.
        Sen korkak adamları sevmezsin.
        Yalancı tanık dilini yitirdi.
        Çıplak duvarlar halılarını bekliyor.
        Korkaksın diyen herkes seni savaşta görmeli.
        Vedalardan nefret ederim.
        Fiyatlar bu yıl fahiş.
        Beceriksiz aşçı çorbayı yine yaktı.
        Amcamın kılıcı hâlâ duvarda.
        Piç diye anılan kral iyi hüküm sürdü.
        Bu yıl buğday cılız.
        Atım nalını düşürdü.
        Dük kaç şövalye gönderecek?
        Dün gece çanlar iki kez çaldı.
        Annen bana iyi davranmıştı.
        Elçi yemek yedi mi?
        Panayırı hasattan önce mi kuralım?
        İyi bir hekim için altınımın yarısını veririm.
        Oğulların uzun yaşasın.
        Köprü bahara kadar dayanır.
        Okçularını bir haftalığına bana ödünç ver.
        """;
}

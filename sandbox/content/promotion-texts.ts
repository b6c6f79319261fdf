/*
 * Keeps the wording of promotions in three languages, apart from the code that lays it out. A slug
 * leads to one set of texts for each language, and the type demands all three, so a promotion
 * can't be added in English alone. buildPromotionPage takes description, steps and prizes from
 * here and the shared headings and messages from commonTexts. Amounts stay in euros within braces
 * until inMoneyOf writes them for a market, so one text serves every currency.
 */
import type { Language } from './languages';

/**
 * Braces are recognised only around digits and dots: '{5000}' is converted, whereas '{5,000}' or
 * '{ 50 }' would be shown as typed. The thousands separator is added on writing, so '{20000}'
 * reads €20,000 in Finland. An amount without braces, like the '20 cents' of the crown drops, is
 * the same in every market. Steps are numbered by the page's list and need no numbers of their
 * own; an empty list is allowed. Prizes should be left out where there are none, since an empty
 * list would still bring a heading and a table. In a pair the place comes first and is not
 * converted.
 */
export interface PromotionTexts {
  /**
   * Plain text without amounts in the entries below. The page builder finds a promotion by its
   * slug, not by this, so a name can be reworded or translated freely.
   */
  name: string;
  /**
   * May hold amounts, as in 'The orchard race: {5000} to share', so whoever shows it has to pass
   * it through inMoneyOf first, or the braces stay visible. The page builder does not do that for
   * titles. In that race the sum follows from the prizes: 1500 + 750 + 400 + 47 × 50 = 5000.
   * Changing a prize means changing the title in three languages.
   */
  title: string;
  /**
   * A short label, such as 'Raffle' or 'Every week'. No entry puts an amount in it.
   */
  caption: string;
  /** One or two sentences for a card. */
  description: string;
  /** How it works. */
  steps: string[];
  /** Prizes by place or kind. */
  prizes?: [string, string][];
}

/** By slug. An amount in braces is in euros. */
export const promotionTexts: Record<string, Record<Language, PromotionTexts>> = {
  welcome: {
    en: {
      name: 'Welcome offer',
      title: 'Your first deposit counts double',
      caption: 'Welcome',
      description: '100% up to {100}, and 50 spins on Midnight Orchard.',
      steps: [
        'Create your account. It takes about a minute.',
        'Deposit {10} or more. We double it, up to {100}.',
        'Find your 50 spins waiting in Midnight Orchard.',
      ],
    },
    fi: {
      name: 'Tervetulotarjous',
      title: 'Ensimmäinen talletuksesi tuplataan',
      caption: 'Tervetuloa',
      description: '100 % aina {100} asti ja 50 kierrosta peliin Keskiyön hedelmätarha.',
      steps: [
        'Luo tili. Siihen menee noin minuutti.',
        'Talleta vähintään {10}. Tuplaamme sen, enintään {100}.',
        '50 kierrostasi odottaa pelissä Keskiyön hedelmätarha.',
      ],
    },
    fr: {
      name: 'Offre de bienvenue',
      title: 'Votre premier dépôt compte double',
      caption: 'Bienvenue',
      description: "100 % jusqu'à {100}, et 50 tours gratuits sur Le verger de minuit.",
      steps: [
        'Créez votre compte. Cela prend environ une minute.',
        "Déposez {10} ou plus. Nous doublons la somme, jusqu'à {100}.",
        'Vos 50 tours vous attendent dans Le verger de minuit.',
      ],
    },
  },
  'welcome-night-readers': {
    en: {
      name: 'Welcome offer of the Night Readers',
      title: 'For readers: 150% up to {150}',
      caption: 'Sent by the Night Readers',
      description: 'Your magazine has done some haggling.',
      steps: ['Join through the link in your magazine.', 'Deposit {10} or more and get 150% on top.'],
    },
    fi: {
      name: 'Yölukijoiden tervetulotarjous',
      title: 'Lukijoille: 150 % aina {150} asti',
      caption: 'Yölukijoilta',
      description: 'Lehtesi on tinkinyt puolestasi.',
      steps: ['Liity lehtesi linkin kautta.', 'Talleta vähintään {10} ja saat 150 % päälle.'],
    },
    fr: {
      name: 'Offre de bienvenue des Night Readers',
      title: "Pour les lecteurs: 150 % jusqu'à {150}",
      caption: 'De la part des Night Readers',
      description: 'Votre magazine a bien négocié.',
      steps: [
        'Inscrivez-vous par le lien de votre magazine.',
        'Déposez {10} ou plus et recevez 150 % en plus.',
      ],
    },
  },
  'lantern-festival': {
    en: {
      name: 'Lantern festival',
      title: 'Lantern festival: {20000} in the harbour',
      caption: 'Raffle',
      description: 'Each {50} you wager lights a lantern. A thousand of them win.',
      steps: [
        'Play any of the games below.',
        'Each {50} wagered lights one lantern with your name on it.',
        'On Sunday evening we draw a thousand lanterns. Prizes are paid in cash.',
      ],
      prizes: [
        ['1', '{5000}'],
        ['2 – 10', '{500}'],
        ['11 – 100', '{50}'],
        ['101 – 1000', '{5}'],
      ],
    },
    fi: {
      name: 'Lyhtyjuhla',
      title: 'Lyhtyjuhla: {20000} satamassa',
      caption: 'Arvonta',
      description: 'Jokainen pelattu {50} sytyttää lyhdyn. Tuhat niistä voittaa.',
      steps: [
        'Pelaa mitä tahansa alla olevista peleistä.',
        'Jokainen pelattu {50} sytyttää yhden lyhdyn nimelläsi.',
        'Arvomme sunnuntai-iltana tuhat lyhtyä. Palkinnot maksetaan käteisenä.',
      ],
      prizes: [
        ['1', '{5000}'],
        ['2 – 10', '{500}'],
        ['11 – 100', '{50}'],
        ['101 – 1000', '{5}'],
      ],
    },
    fr: {
      name: 'Fête des lanternes',
      title: 'Fête des lanternes: {20000} dans le port',
      caption: 'Tirage',
      description: 'Chaque tranche de {50} misée allume une lanterne. Mille lanternes gagnent.',
      steps: [
        "Jouez à l'un des jeux ci-dessous.",
        'Chaque tranche de {50} misée allume une lanterne à votre nom.',
        'Dimanche soir, nous tirons mille lanternes. Les prix sont versés en argent.',
      ],
      prizes: [
        ['1', '{5000}'],
        ['2 – 10', '{500}'],
        ['11 – 100', '{50}'],
        ['101 – 1000', '{5}'],
      ],
    },
  },
  'orchard-race': {
    en: {
      name: 'Orchard race',
      title: 'The orchard race: {5000} to share',
      caption: 'Tournament',
      description: 'Three evenings of fruit slots, one table of ranks.',
      steps: [
        'Join the race, then play the fruit slots below.',
        'Your best ten wins count, each measured against its stake. Small stakes race too.',
        'The table closes on the third evening at midnight.',
      ],
      prizes: [
        ['1', '{1500}'],
        ['2', '{750}'],
        ['3', '{400}'],
        ['4 – 50', '{50}'],
      ],
    },
    fi: {
      name: 'Hedelmätarhan kisa',
      title: 'Hedelmätarhan kisa: jaossa {5000}',
      caption: 'Turnaus',
      description: 'Kolme iltaa hedelmäpelejä, yksi tulostaulu.',
      steps: [
        'Liity kisaan ja pelaa alla olevia hedelmäpelejä.',
        'Kymmenen parasta voittoasi lasketaan, jokainen suhteessa panokseen. Pienelläkin panoksella pärjää.',
        'Tulostaulu sulkeutuu kolmantena iltana keskiyöllä.',
      ],
      prizes: [
        ['1', '{1500}'],
        ['2', '{750}'],
        ['3', '{400}'],
        ['4 – 50', '{50}'],
      ],
    },
    fr: {
      name: 'Course du verger',
      title: 'La course du verger: {5000} à partager',
      caption: 'Tournoi',
      description: 'Trois soirées de machines à fruits, un seul classement.',
      steps: [
        'Inscrivez-vous à la course, puis jouez aux machines à fruits ci-dessous.',
        'Vos dix meilleurs gains comptent, chacun rapporté à sa mise. Les petites mises ont leurs chances.',
        'Le classement ferme le troisième soir à minuit.',
      ],
      prizes: [
        ['1', '{1500}'],
        ['2', '{750}'],
        ['3', '{400}'],
        ['4 – 50', '{50}'],
      ],
    },
  },
  'friday-spins': {
    en: {
      name: 'Friday spins',
      title: 'Fridays come with 30 spins',
      caption: 'Every week',
      description: 'Deposit {20} on a Friday and pick the sea slot that you like best.',
      steps: [
        'Deposit {20} or more on any Friday.',
        'Choose one of the games below.',
        'Play your 30 spins before Sunday ends.',
      ],
    },
    fi: {
      name: 'Perjantaikierrokset',
      title: 'Perjantaihin kuuluu 30 kierrosta',
      caption: 'Joka viikko',
      description: 'Talleta perjantaina {20} ja valitse mieluisin meripeli.',
      steps: [
        'Talleta perjantaina vähintään {20}.',
        'Valitse yksi alla olevista peleistä.',
        'Pelaa 30 kierrostasi ennen sunnuntain loppua.',
      ],
    },
    fr: {
      name: 'Tours du vendredi',
      title: 'Le vendredi, 30 tours gratuits',
      caption: 'Chaque semaine',
      description: 'Déposez {20} un vendredi et choisissez votre machine marine préférée.',
      steps: [
        'Déposez {20} ou plus un vendredi.',
        "Choisissez l'un des jeux ci-dessous.",
        'Jouez vos 30 tours avant la fin du dimanche.',
      ],
    },
  },
  'table-evening': {
    en: {
      name: 'Table evening',
      title: '10% of your losses back at the live tables',
      caption: 'Cashback',
      description: 'Each Wednesday from 18:00 until midnight, up to {100}.',
      steps: [
        'Take a seat at any live table on a Wednesday evening.',
        'If the evening goes against you, 10% comes back on Thursday morning.',
        'It comes as cash. There is nothing to wager.',
      ],
    },
    fi: {
      name: 'Pöytäilta',
      title: '10 % tappioista takaisin livepöydistä',
      caption: 'Käteispalautus',
      description: 'Joka keskiviikko kello 18:sta keskiyöhön, enintään {100}.',
      steps: [
        'Istu mihin tahansa livepöytään keskiviikkoiltana.',
        'Jos ilta menee huonosti, saat 10 % takaisin torstaiaamuna.',
        'Palautus on käteistä, eikä siinä ole kierrätysehtoa.',
      ],
    },
    fr: {
      name: 'Soirée des tables',
      title: '10 % de vos pertes remboursées aux tables en direct',
      caption: 'Remise en argent',
      description: "Chaque mercredi de 18 h à minuit, jusqu'à {100}.",
      steps: [
        "Prenez place à l'une des tables en direct un mercredi soir.",
        'Si la soirée tourne mal, 10 % vous reviennent le jeudi matin.',
        "C'est de l'argent, sans aucune exigence de mise.",
      ],
    },
  },
  'crown-drops': {
    en: {
      name: 'Crown drops',
      title: 'Crowns fall from any spin',
      caption: 'Daily',
      description: 'Two hundred cash prizes a day, on stakes from 20 cents.',
      steps: [
        'Play a game that shows the crown.',
        'Any spin can drop a prize, whatever it wins.',
        'The money is in your balance at once.',
      ],
    },
    fi: {
      name: 'Kruunusade',
      title: 'Kruunuja putoaa mistä tahansa kierroksesta',
      caption: 'Päivittäin',
      description: 'Kaksisataa käteispalkintoa päivässä, panokset 20 sentistä.',
      steps: [
        'Pelaa peliä, jossa näkyy kruunu.',
        'Jokainen kierros voi pudottaa palkinnon, voitti se tai ei.',
        'Raha on heti saldollasi.',
      ],
    },
    fr: {
      name: 'Pluie de couronnes',
      title: "Des couronnes tombent à n'importe quel tour",
      caption: 'Chaque jour',
      description: 'Deux cents prix en argent par jour, dès 20 cents de mise.',
      steps: [
        'Jouez à un jeu qui porte la couronne.',
        "N'importe quel tour peut faire tomber un prix, gagnant ou non.",
        "L'argent est aussitôt dans votre solde.",
      ],
    },
  },
  'rocket-week': {
    en: {
      name: 'Rocket week',
      title: 'Rocket week: climb higher than 100×',
      caption: 'Challenge',
      description: 'Land one climb above 100 times your stake and get {25} on top.',
      steps: [
        'Play any crash game this week.',
        'Cash out above 100 times your stake.',
        'The {25} arrive the same evening.',
      ],
    },
    fi: {
      name: 'Rakettiviikko',
      title: 'Rakettiviikko: nouse yli 100-kertaiseksi',
      caption: 'Haaste',
      description: 'Kotiuta yksi nousu yli 100-kertaisena ja saat {25} päälle.',
      steps: [
        'Pelaa mitä tahansa crash-peliä tällä viikolla.',
        'Kotiuta yli 100 kertaa panoksesi.',
        '{25} saapuu samana iltana.',
      ],
    },
    fr: {
      name: 'Semaine des fusées',
      title: 'Semaine des fusées: montez au-delà de 100×',
      caption: 'Défi',
      description: 'Encaissez une montée à plus de 100 fois votre mise et recevez {25} en plus.',
      steps: [
        "Jouez à l'un des jeux de montée cette semaine.",
        'Encaissez à plus de 100 fois votre mise.',
        'Les {25} arrivent le soir même.',
      ],
    },
  },
  'wall-of-the-week': {
    en: {
      name: 'Wall of the week',
      title: 'Your name on the wall of the week',
      caption: 'Hall of fame',
      description: 'The highest multipliers of seven days hang here, for small and for large stakes.',
      steps: [
        'Play any game, with any stake.',
        'Your highest win counts, measured by your stake.',
        'The first ten stay on the wall until the week ends.',
      ],
    },
    fi: {
      name: 'Viikon seinä',
      title: 'Nimesi viikon seinälle',
      caption: 'Voittajien galleria',
      description: 'Seitsemän päivän korkeimmat kertoimet, erikseen pienille ja suurille panoksille.',
      steps: [
        'Pelaa mitä tahansa peliä millä tahansa panoksella.',
        'Suurin voittosi ratkaisee panokseesi verrattuna.',
        'Kymmenen parasta pysyy seinällä viikon loppuun.',
      ],
    },
    fr: {
      name: 'Le mur de la semaine',
      title: 'Votre nom au mur de la semaine',
      caption: 'Temple de la renommée',
      description:
        'Les multiplicateurs les plus élevés de sept jours, pour les petites et les grandes mises.',
      steps: [
        "Jouez à n'importe quel jeu, avec n'importe quelle mise.",
        'Votre plus gros gain compte, mesuré à votre mise.',
        "Les dix premiers restent au mur jusqu'à la fin de la semaine.",
      ],
    },
  },
  'desktop-only': {
    en: {
      name: 'Big screen week',
      title: 'Big screen week',
      caption: 'At your desk only',
      description: 'Free spins on large screens.',
      steps: [],
    },
    fi: {
      name: 'Ison ruudun viikko',
      title: 'Ison ruudun viikko',
      caption: 'Vain tietokoneella',
      description: 'Ilmaiskierroksia isoilla ruuduilla.',
      steps: [],
    },
    fr: {
      name: 'Semaine du grand écran',
      title: 'Semaine du grand écran',
      caption: "À l'ordinateur seulement",
      description: 'Des tours gratuits sur grand écran.',
      steps: [],
    },
  },
};

/**
 * Wording shared by all promotions. Because of satisfies, the compiler checks that each language
 * is there yet still knows the exact keys, so a misspelt key, or one missing from a language, is
 * reported where it is used; a plain Record annotation would accept any name. The page builder
 * inserts these texts without converting money, so an amount in braces would stay as typed.
 * Headings and the responsible line are placed inside tags, while terms brings its own paragraphs
 * and links. Its two links have matching routes in mobileAppRoutes, which open them as screens in
 * the app.
 */
export const commonTexts = {
  en: {
    join: 'Join now',
    deposit: 'Deposit',
    play: 'Play now',
    howItWorks: 'How it works',
    prizes: 'Prizes',
    place: 'Place',
    prize: 'Prize',
    joinMessage: 'New here? It takes a minute.',
    playMessage: 'Ready when you are.',
    responsible: 'Play for fun, and only with money that you can spare. 18+.',
    terms:
      '<p>One for each player, household and address. Bonus money is wagered 35 times before it can be withdrawn; prizes in cash are yours at once.</p><p>The <a href="/terms-and-conditions">general terms</a> and the <a href="/bonus-policy">bonus policy</a> apply.</p>',
  },
  fi: {
    join: 'Liity nyt',
    deposit: 'Talleta',
    play: 'Pelaa nyt',
    howItWorks: 'Näin se toimii',
    prizes: 'Palkinnot',
    place: 'Sija',
    prize: 'Palkinto',
    joinMessage: 'Uusi täällä? Minuutti riittää.',
    playMessage: 'Valmiina, kun sinäkin olet.',
    responsible: 'Pelaa huviksesi ja vain rahalla, johon sinulla on varaa. K-18.',
    terms:
      '<p>Yksi pelaajaa, taloutta ja osoitetta kohden. Bonusraha on kierrätettävä 35 kertaa ennen nostoa; käteispalkinnot ovat heti sinun.</p><p>Voimassa ovat <a href="/terms-and-conditions">yleiset ehdot</a> ja <a href="/bonus-policy">bonusehdot</a>.</p>',
  },
  fr: {
    join: "S'inscrire",
    deposit: 'Déposer',
    play: 'Jouer',
    howItWorks: 'Comment ça marche',
    prizes: 'Prix',
    place: 'Rang',
    prize: 'Prix',
    joinMessage: 'Nouveau ici? Une minute suffit.',
    playMessage: 'À vous de jouer.',
    responsible:
      "Jouez pour le plaisir, et seulement avec l'argent dont vous pouvez vous passer. 18 ans et plus.",
    terms:
      '<p>Une offre par joueur, par foyer et par adresse. L\'argent des bonus doit être misé 35 fois avant tout retrait; les prix en argent sont à vous aussitôt.</p><p>Les <a href="/terms-and-conditions">conditions générales</a> et la <a href="/bonus-policy">politique des bonus</a> s\'appliquent.</p>',
  },
} satisfies Record<Language, Record<string, string>>;

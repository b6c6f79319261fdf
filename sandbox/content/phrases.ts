/*
 * Swaps English texts for Finnish or French ones wherever they occur in a piece of content. The
 * English text itself is the key, and it must match in full, tags, capitals and punctuation
 * included: '<p>Welcome</p>' is found, a bare 'Welcome' is not. A text reworded where it is used
 * therefore stays English until its key here follows. Amounts are part of the texts and are not
 * converted to another currency. The type asks for both languages in each entry, so a new member
 * of Language would have to be added throughout.
 */
import type { Language } from './languages';

/** What offers, the dashboard and the footer say in other languages, by their English. */
const phrases: Record<string, Record<Exclude<Language, 'en'>, string>> = {
  Deposit: { fi: 'Talleta', fr: 'Dépôt' },
  Promotions: { fi: 'Kampanjat', fr: 'Promotions' },
  'Live casino': { fi: 'Live-kasino', fr: 'En direct' },
  Help: { fi: 'Apua', fr: 'Aide' },
  'Waiting for you': { fi: 'Sinua odottaa', fr: 'Pour vous' },
  'Picked by the house': { fi: 'Talon valinnat', fr: 'Le choix de la maison' },
  'Room for your next big one': {
    fi: 'Tässä on tilaa seuraavalle',
    fr: 'Une place pour votre prochain record',
  },
  'Your best wins will hang here': {
    fi: 'Parhaat voittosi ripustetaan tähän',
    fr: 'Vos meilleurs gains seront accrochés ici',
  },
  'Just won': { fi: 'Juuri voitettu', fr: 'Derniers gains' },

  'Lantern festival': { fi: 'Lyhtyjuhla', fr: 'Fête des lanternes' },
  'A table for two': { fi: 'Pöytä kahdelle', fr: 'Une table pour deux' },
  'The orchard race': { fi: 'Hedelmätarhan kisa', fr: 'La course du verger' },
  '100 points for each euro you wager in any game. The highest ranks share the pot.': {
    fi: '100 pistettä jokaisesta pelatusta eurosta, missä tahansa pelissä. Parhaat jakavat potin.',
    fr: '100 points par euro misé, dans tous les jeux. Les premiers se partagent la cagnotte.',
  },
  'Winter regatta': { fi: 'Talviregatta', fr: "Régate d'hiver" },
  'Live tables only. Bring a scarf.': {
    fi: 'Vain livepöydissä. Ota kaulahuivi mukaan.',
    fr: 'Tables en direct seulement. Prenez une écharpe.',
  },
  '<p>Ties go to whoever was there first.</p>': {
    fi: '<p>Tasapisteissä voittaa se, joka ehti ensin.</p>',
    fr: "<p>À égalité, le premier arrivé l'emporte.</p>",
  },
  'Spin the lighthouse': { fi: 'Pyöräytä majakkaa', fr: 'Faites tourner le phare' },
  'One turn of the lamp, one prize.': {
    fi: 'Yksi kierros, yksi palkinto.',
    fr: 'Un tour de lampe, un prix.',
  },
  'The harbour quiz': { fi: 'Satamavisa', fr: 'Le quiz du port' },
  'Three questions about boats.': {
    fi: 'Kolme kysymystä veneistä.',
    fr: 'Trois questions sur les bateaux.',
  },
  '100 free spins': { fi: '100 kierrosta', fr: '100 tours gratuits' },
  '50 free spins': { fi: '50 kierrosta', fr: '50 tours gratuits' },
  '20 free spins': { fi: '20 kierrosta', fr: '20 tours gratuits' },

  '<p>Welcome</p>': { fi: '<p>Tervetuloa</p>', fr: '<p>Bienvenue</p>' },
  '<p>100 % up to €100</p>': { fi: '<p>100 % aina 100 euroon</p>', fr: "<p>100 % jusqu'à 100 €</p>" },
  '<p>Your first deposit counts double.</p>': {
    fi: '<p>Ensimmäinen talletuksesi tuplataan.</p>',
    fr: '<p>Votre premier dépôt compte double.</p>',
  },
  'Plus 20 free spins if you hurry': {
    fi: 'Ja 20 kierrosta, jos pidät kiirettä',
    fr: 'Et 20 tours gratuits si vous faites vite',
  },
  '<p>On the house</p>': { fi: '<p>Talo tarjoaa</p>', fr: '<p>Offert</p>' },
  '<p>€5 to play with</p>': { fi: '<p>5 € pelattavaksi</p>', fr: '<p>5 € pour jouer</p>' },
  '<p>Somebody left a lantern on for you. Take it.</p>': {
    fi: '<p>Joku jätti lyhdyn palamaan sinulle. Ota se.</p>',
    fr: '<p>Quelqu’un a laissé une lanterne allumée pour vous. Prenez-la.</p>',
  },
  '<p>This week</p>': { fi: '<p>Tällä viikolla</p>', fr: '<p>Cette semaine</p>' },
  '<p>50 % up to €50</p>': { fi: '<p>50 % aina 50 euroon</p>', fr: "<p>50 % jusqu'à 50 €</p>" },
  '<p>And 30 free spins in Midnight Orchard.</p>': {
    fi: '<p>Ja 30 kierrosta peliin Midnight Orchard.</p>',
    fr: '<p>Et 30 tours gratuits sur Midnight Orchard.</p>',
  },
  '<p>First come</p>': { fi: '<p>Nopeille</p>', fr: '<p>Premiers arrivés</p>' },
  '<p>€10 for the quick</p>': { fi: '<p>10 € nopeimmille</p>', fr: '<p>10 € aux plus rapides</p>' },
  '<p>For the first hundred players only.</p>': {
    fi: '<p>Vain sadalle ensimmäiselle.</p>',
    fr: '<p>Pour les cent premiers seulement.</p>',
  },
  '<p>Free spins</p>': { fi: '<p>Ilmaiskierroksia</p>', fr: '<p>Tours gratuits</p>' },
  '<p>20 spins in Foxglove Fortune</p>': {
    fi: '<p>20 kierrosta peliin Foxglove Fortune</p>',
    fr: '<p>20 tours sur Foxglove Fortune</p>',
  },
  '<p>Ten pence each, and what you win is yours.</p>': {
    fi: '<p>Kymmenen senttiä kierros, ja voitot ovat sinun.</p>',
    fr: '<p>Dix centimes le tour, et vos gains sont à vous.</p>',
  },
  '<p>Wager the bonus thirty times within thirty days. One for each player.</p>': {
    fi: '<p>Kierrätä bonus 30 kertaa 30 päivässä. Yksi pelaajaa kohden.</p>',
    fr: '<p>Misez le bonus trente fois en trente jours. Un par joueur.</p>',
  },
  'Weekly cashback': { fi: 'Viikon käteispalautus', fr: 'Remise de la semaine' },
  '<p>10 % of what the week took comes back on Monday.</p>': {
    fi: '<p>10 % viikon tappioista palaa maanantaina.</p>',
    fr: '<p>10 % des pertes de la semaine reviennent lundi.</p>',
  },
  '<p>Up to €200 a week, paid in cash.</p>': {
    fi: '<p>Enintään 200 € viikossa, käteisenä.</p>',
    fr: "<p>Jusqu'à 200 € par semaine, en argent réel.</p>",
  },
  'How it works': { fi: 'Näin se toimii', fr: 'Comment ça marche' },
  'Second chance': { fi: 'Toinen mahdollisuus', fr: 'Deuxième chance' },
  '<p>Last week was not yours. This is.</p>': {
    fi: '<p>Viime viikko ei ollut sinun. Tämä on.</p>',
    fr: "<p>La semaine dernière n'était pas la vôtre. Celle-ci l'est.</p>",
  },
  '<p>Paid in cash, nothing to wager.</p>': {
    fi: '<p>Käteisenä, ilman kierrätystä.</p>',
    fr: '<p>En argent réel, rien à miser.</p>',
  },

  'Questions and answers': { fi: 'Kysymyksiä ja vastauksia', fr: 'Questions et réponses' },
  'Help centre': { fi: 'Ohjekeskus', fr: "Centre d'aide" },
  'Write to us': { fi: 'Kirjoita meille', fr: 'Écrivez-nous' },
  'Good to know': { fi: 'Hyvä tietää', fr: 'Bon à savoir' },
  'Terms and conditions': { fi: 'Käyttöehdot', fr: 'Conditions générales' },
  'Privacy policy': { fi: 'Tietosuoja', fr: 'Confidentialité' },
  'Bonus policy': { fi: 'Bonuskäytäntö', fr: 'Politique des bonus' },
  'Responsible gambling': { fi: 'Vastuullinen pelaaminen', fr: 'Jeu responsable' },
  '<p>18+. Play responsibly. This operator is invented.</p>': {
    fi: '<p>18+. Pelaa vastuullisesti. Tämä operaattori on keksitty.</p>',
    fr: '<p>18+. Jouez de façon responsable. Cet opérateur est inventé.</p>',
  },
};

/** The same content with every text that is known in the language put into it. */
export function inLanguage<Content>(language: Language, content: Content): Content {
  // English needs no lookup, so the caller gets the very object it passed in, not a copy. In the
  // other languages it gets a new one. A caller that changes the result would thus change its
  // source in English only.
  if (language === 'en') return content;
  // The trip through JSON copies the content and visits each value at any depth, list items and a
  // bare string included: ['Help', 'Other'] becomes ['Apua', 'Other'] in Finnish. Property names
  // are not translated. Content must be plain data, since JSON drops functions and undefined
  // properties and turns dates into strings. Undefined content becomes null first, because its
  // stringified form could not be parsed. Object.hasOwn keeps a text such as 'constructor' from
  // finding an inherited member, whose missing translation would make the parser delete that
  // value.
  return JSON.parse(JSON.stringify(content ?? null), (_, value) =>
    typeof value === 'string' && Object.hasOwn(phrases, value) ? phrases[value]?.[language] : value,
  );
}

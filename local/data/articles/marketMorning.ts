/*
 * Builds one long article from a compact list with a row for each stall. The rows are split at
 * line breaks and turned into the marks that the other articles write by hand: a heading, a
 * picture line and a paragraph. Rows that begin with > pass through as they are and take no
 * number, so the stalls count on without gaps. All of this happens once, when the module loads.
 */
import type { ArticleRow } from '../articles';

/** One line a stall: what lies there, and what its keeper says. */
const STALLS = `
banana: Saba for turon, latundan for the road. Never buy the ones without a scar.
mango+basket: Smell the stalk end. If it says nothing, it has nothing to say.
pineapple: Pull a leaf from the crown. It gives way on the day you should eat it.
coconut+watermelon: Young for drinking, brown for gata. She opens both with three strokes.
> pancake.webm
watermelon: Knock and listen for a low note.
tomato+onion: The ugly ones are for sauce, and sauce is most of life.
eggplant: Long and light. A heavy talong is full of seeds.
carrot: From Benguet, washed at four this morning.
ear-of-corn: White corn for binatog, yellow for the grill.
hot-pepper+garlic: Labuyo is measured by the handful, not by the courage.
cucumber: For achara on Friday, start on Tuesday.
> https://www.youtube.com/watch?v=market-walk
leafy-green: Kangkong is tied by the same family since 1974.
garlic: Ilocos garlic is small. So is a match.
onion: Red ones for kinilaw, white ones for everything you cry over anyway.
mushroom: Only after rain, only until nine.
peanuts: Still warm. Nobody has ever carried a full bag home.
egg+basket: Salted ones wear red so that you can tell.
fish: Clear eyes, red gills, and a seller who looks back at you.
> pancake.webm
tropical-fish: Lapu-lapu for a birthday, tilapia for a Tuesday.
shrimp: Grey is fresh. Pink has been near a fire.
crab: Press the belly. Soft means it has moved house lately.
squid: Keep the ink. It is the sauce.
oyster+lemon: By the cup, with calamansi, standing up.
poultry-leg: Native chicken walks more, so it simmers longer.
> https://youtu.be/fish-cleaning
cut-of-meat: Tell him the dish, not the weight.
honey-pot+lime: Muscovado from Negros, in lumps that break like rock.
chestnut: Only from November on. Then the whole street knows.
bread: Pandesal at six, monay at three.
custard: Leche flan in llaneras that she wants back.
> pancake.webm
shaved-ice: And when the basket is full, halo-halo, because you have earned it.`;

/**
 * The number counts the stall rows up to and including this one. The fifth row is a video, so the
 * watermelon in the sixth row becomes Stall 5.
 */
const line = (stall: string, number: number) => {
  if (stall.startsWith('>')) return stall;
  // Only the first two pieces are kept. A second colon followed by a space would cut off the rest
  // of the keeper's words, and a row without one would print "undefined" as its text.
  const [icons, text] = stall.split(': ');
  return `# Stall ${number}\n! ${icons}\n${text}`;
};

/**
 * Has to look for the same mark as line does, or the videos would use up stall numbers.
 */
const isStall = (stall: string) => !stall.startsWith('>');

/** The longest read: thirty pictures and five videos. */
export const marketMorning: ArticleRow = {
  title: 'One Morning, Thirty Stalls',
  picture: 'basket+tomato+fish',
  terms: 'Food Culture, Ingredients, Regional food',
  about: 'We walked the whole market from the gate to the ice crusher and asked everybody one question.',
  text: STALLS.trim()
    .split('\n')
    .map((stall, index, all) => line(stall, all.slice(0, index + 1).filter(isStall).length))
    .join('\n'),
  views: 3120,
};

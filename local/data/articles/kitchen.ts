import type { ArticleRow } from '../articles';

/** Advice for the kitchen. */
export const kitchen: ArticleRow[] = [
  {
    title: 'How to Keep Leafy Greens Fresh for a Week',
    picture: 'leafy-green+droplet+basket',
    terms: 'Kitchen Tips, How-to, Storage, Zero waste',
    about: 'Kangkong and pechay wilt fast in our weather. A damp cloth and a box with a lid buy you six more days.',
    text: `Greens lose water from the moment they are cut. What they need is moisture without standing in it.
      # Wash later, wrap now
      Shake off the market's water and cut a finger's width from the stalks. Wrap the bunch loosely in a damp cotton cloth.
      ! leafy-green+basket
      # Give it a box
      Lay the bundle into a box with a lid, in the lowest drawer. Check the cloth on the third day and wet it again.
      Whatever looks tired on day seven goes into monggo.`,
    views: 4210,
  },
  {
    title: 'The Right Oil Temperature for Crispy Everything',
    picture: 'fried-shrimp+thermometer+fire',
    terms: 'Kitchen Tips, How-to, Tools',
    about: 'Soggy lumpia is an oil that was too cold. Three signs tell you when to start, no thermometer needed.',
    text: `Frying is drying: hot oil pushes steam out, and the steam keeps the oil out.
      # The chopstick test
      Hold a wooden chopstick into the oil. Lazy bubbles mean 150 °C, a lively stream 175 °C, a roar is too hot.
      ! fried-shrimp+chopsticks
      # Fry twice
      Once at a calm heat to cook, once hot to crisp. Rest the food on a rack in between, never on paper.
      # Small batches
      Every cold piece cools the pot. Leave as much surface free as you cover.`,
    views: 6120,
  },
  {
    title: 'Five Baon Ideas Under ₱60',
    author: 8,
    picture: 'bento-box+egg+carrot',
    terms: 'Budget Meals, Planning, Nutrition',
    about: 'Lunch boxes that survive a jeepney ride, fill you until five, and cost less than a snack at the canteen.',
    text: `I pack lunch four days a week. These five are on rotation, prices from last Saturday's market.
      # Monday: egg and tofu adobo, ₱38
      Cook it on Sunday. It is better on Monday.
      # Tuesday: tuna fried rice, ₱45
      ! canned-food+cooked-rice
      # Wednesday: tortang talong roll, ₱34
      Roll it around rice and slice it.
      # Thursday: chicken sopas in a jar, ₱52
      # Friday: monggo, of course, ₱29`,
    views: 5480,
  },
  {
    title: 'Salt, Sour, Sweet: Rescue an Overseasoned Dish',
    picture: 'salt+lime+honey-pot',
    terms: 'Kitchen Tips, How-to',
    about: 'Too salty, too sour, too spicy? Nearly every pot can be saved, and never with a raw potato.',
    text: `A potato takes up water and salt in equal shares, which changes nothing. What helps is more of everything else.
      # Too salty
      Add unsalted liquid, then something sour: calamansi makes salt taste milder.
      # Too sour
      A spoon of muscovado, or coconut milk where it fits.
      ! lime+coconut
      # Too spicy
      Fat carries the heat away. Cream, coconut milk or peanut butter.`,
    views: 3890,
  },
  {
    title: 'A Starter Knife Is All You Need',
    author: 4,
    picture: 'kitchen-knife+onion+carrot',
    terms: 'Kitchen Tips, Tools, How-to',
    about: 'Chef Andoy on the one blade that does nine jobs of ten, and how to keep it sharp with a coffee mug.',
    text: `Skip the block of twelve. Buy one knife as long as your forearm is wide, and learn to sharpen it.
      # The mug trick
      Turn a mug upside down. Draw the blade over the rough ring, ten times a side, at the angle of two stacked coins.
      ! kitchen-knife+hot-beverage
      # The claw
      Curl your fingertips under and let the knuckles lead the blade. Slow is smooth, and smooth gets fast.`,
    views: 2950,
  },
  {
    title: 'Bread Without an Oven',
    author: 7,
    picture: 'bread+shallow-pan-of-food+fire',
    terms: 'Baking, How-to, Tools',
    about: 'A heavy pot, a flame diffuser and patience: pandesal that your neighbours will smell.',
    text: `My first bakery was a kaldero. It still makes the best crust.
      # Build the oven
      Heat a heavy pot with a layer of salt and a wire rack for 15 minutes.
      ! bread+salt
      # Bake
      Eight rolls, lid on, lowest flame, 22 minutes. Brown the tops in a dry pan if you like them dark.`,
    views: 4720,
  },
  {
    title: 'Read a Nutrition Label in Ten Seconds',
    picture: 'canned-food+magnifying-glass-tilted-left+green-apple',
    terms: 'Healthy Living, Nutrition, Food safety',
    about: 'Serving size first, sodium second, sugar third. The rest can wait until you are home.',
    text: `Labels look like homework. You need three numbers.
      # Serving size
      Everything else counts per serving. A can often holds two and a half.
      # Sodium
      Under 140 mg a serving is low. Over 600 mg is a dish for sharing.
      # Sugar
      Four grams are one teaspoon. Picture the spoons.`,
    views: 2210,
  },
  {
    title: 'Cook Once, Eat Thrice: A Sunday Plan',
    author: 5,
    picture: 'pot-of-food+spiral-calendar+takeout-box',
    terms: 'Budget Meals, Planning, Zero waste',
    about: 'One pot of chicken, three dinners. Liza shares the plan that got her through two jobs and a toddler.',
    text: `Boil two chickens on Sunday with ginger, onion and salt.
      # Sunday: tinola
      Eat half of it as it is, with chayote and malunggay.
      # Tuesday: sotanghon
      The broth and the breast meat.
      ! steaming-bowl+chicken
      # Thursday: empanada
      What is left, chopped with potato and peas, in a simple dough.`,
    views: 3350,
  },
];

import type { ArticleRow } from '../articles';

/** Stories of places, feasts and people. */
export const foodCulture: ArticleRow[] = [
  {
    title: 'Why Every Province Has Its Own Adobo',
    picture: 'poultry-leg+coconut+garlic',
    terms: 'Food Culture, Regional food, Heritage',
    about: 'White in Cebu, yellow in Batangas, with coconut in Bicol. One word, a hundred pots.',
    text: `Adobo was never a recipe. It was a way to keep meat without ice: vinegar, salt and time.
      # White adobo
      Before soy sauce came with the traders there was only vinegar and sea salt. Cebu still cooks it so.
      ! poultry-leg+garlic
      # Yellow adobo
      Batangas adds turmeric, which grows behind every second house.
      # Adobo sa gata
      Bicol finishes the pot with coconut milk, because Bicol finishes every pot with coconut milk.`,
    views: 8930,
  },
  {
    title: 'Noche Buena on a Small Budget',
    picture: 'christmas-tree+spaghetti+meat-on-bone',
    terms: 'Celebrations, Noche Buena, Planning',
    about: 'A full table for six for under ₱900, with a plan for who cooks what and when.',
    text: `The table looks full when it has colours, not when it has ham.
      # Three dishes, one fruit plate, one sweet
      Sweet spaghetti, chicken galantina, a green salad with mango, and buko pandan in cups.
      ! spaghetti+cheese-wedge
      # The plan
      Two days before: make the galantina. One day before: dessert. That evening: only pasta and salad.`,
    views: 7740,
  },
  {
    title: 'The Women Who Steam Puto Before Dawn',
    author: 9,
    picture: 'cupcake+crescent-moon+cooked-rice',
    terms: 'Food Culture, Heritage, Sweets, Regional food',
    about: 'At three in the morning the lights go on in a lane in Calasiao. We stood next to the steamers.',
    text: `Aling Nena grinds the rice at midnight. "If I sleep, it sours too long," she says.
      ! cupcake+cooked-rice
      The batter rests in clay jars older than her children. Nobody washes them with soap: the jars remember.
      At five the first tricycle leaves with four hundred pieces. At seven nothing is left.`,
    views: 3120,
  },
  {
    title: 'Suka: A Short Guide to Our Vinegars',
    picture: 'jar+coconut+ear-of-corn',
    terms: 'Food Culture, Ingredients, Regional food',
    about: 'Cane, coconut, nipa, and pineapple: which one for kinilaw, which one for your dipping bowl.',
    text: `# Cane
      Mild and round. For adobo and paksiw.
      # Coconut
      Sharp, with a scent of the tree. For kinilaw.
      ! coconut+fish
      # Nipa
      A little salty by itself. For grilled meat.
      # Spiced
      Add chilies, garlic and peppercorns, and wait a week.`,
    views: 4480,
  },
  {
    title: 'Merienda Is a Meal, and We Should Defend It',
    author: 6,
    picture: 'hot-beverage+banana+alarm-clock',
    terms: 'Food Culture, Heritage, Sweets',
    about: 'Half past three belongs to turon, coffee and gossip. Mang Ramon makes his case.',
    text: `My office moved to a building with a snack machine. Something in me broke.
      Merienda is not about hunger. It is the quarter of an hour in which you learn whose son passed the bar.
      ! banana+hot-beverage
      So I bring a thermos and a plate with a lid. People come. Nobody asks the machine how its mother is.`,
    views: 2680,
  },
  {
    title: 'Eating Well With High Blood Pressure',
    picture: 'green-salad+fish+heart-suit',
    terms: 'Healthy Living, Nutrition',
    about: 'Less salt does not mean less taste. A week of Filipino meals that your doctor will like.',
    text: `Sour, aromatic and grilled: three ways to taste that need no salt.
      # Swap
      Calamansi for half of the soy sauce. Toasted garlic for the cube. Fresh tomatoes for the ketchup.
      ! fish+lime
      # Rinse
      Canned beans and fish lose a third of their salt under the tap.`,
    views: 3010,
  },
  {
    title: 'First Birthday Feast: Feeding Forty Guests',
    author: 5,
    picture: 'birthday-cake+balloon+spaghetti',
    terms: 'Celebrations, Planning',
    about: 'How much rice is enough? A table of amounts, and the dishes that wait patiently.',
    text: `Count a cup of cooked rice for each adult and half for each child. Then add ten, for the neighbours.
      # Dishes that can wait
      Caldereta, menudo and embutido taste better after an hour. Fried chicken does not.
      ! birthday-cake+spaghetti
      # Ask for help early
      Give every tita one dish and one arrival time.`,
    views: 2390,
  },
  {
    title: 'Bibingka, From Banana Leaf to Charcoal',
    author: 13,
    picture: 'pancakes+fire+egg',
    terms: 'Baking, Sweets, Noche Buena, Heritage',
    about: 'Fire above, fire below. What a gas oven can and can not do for the smell of December.',
    text: `The leaf is not for looks. It perfumes the batter and keeps the bottom from burning.
      ! pancakes+coconut
      # At home
      Line a tin with leaf, bake at 200 °C, and finish under the grill with salted egg and cheese.
      # The smell
      Toast a strip of leaf over the flame just before you serve. Close your eyes.`,
    views: 4050,
  },
  {
    title: 'Who Was the First to Put Hotdogs Into Spaghetti?',
    picture: 'spaghetti+hot-dog+red-question-mark',
    terms: 'Food Culture, Heritage',
    about: 'Sweet, red and full of sausage: the story of a party dish that no Italian will forgive.',
    text: `Tomatoes were dear after the war, bananas were not. A sweet red ketchup filled the gap, and the taste stayed.
      ! spaghetti+banana
      Sausages came in cans. Children liked both. The rest is every birthday since.`,
    views: 9640,
  },
  {
    title: 'A Beginner’s Map of the Wet Market',
    author: 11,
    picture: 'fish+basket+leafy-green',
    terms: 'Kitchen Tips, Ingredients, Food safety, How-to',
    about: 'Clear eyes, red gills, and never the stall by the drain. What to buy first and what to buy last.',
    text: `Go early, bring small bills, greet people.
      # First round: only look
      Prices differ by ten pesos from one end to the other.
      # Dry things first, fish last
      Fish should be the last thing in and the first thing out of your bag.
      ! fish+ice
      # Make a suki
      Buy from the same person three times. The fourth time you get the good ones from below.`,
    views: 2870,
  },
];

import type { RecipeRow } from '../recipes';

/** What members have shared. */
export const community: RecipeRow[] = [
  {
    author: 1,
    title: "Marya's Humba with Pineapple",
    picture: 'shallow-pan-of-food+pineapple+banana',
    terms: 'Pork, Filipino, Pork meat, Hapunan, Main dish, Braised, Home cook, Comfort Food',
    time: [15, 90],
    serves: 6,
    rated: [4.6, 44],
    needs: `1 kg Pork belly; 0.5 cup Soy sauce @soy-sauce; 0.33 cup Vinegar @vinegar; 0.25 cup Muscovado @brown-sugar;
      1 can Pineapple chunks; 2 tbsp Fermented black beans`,
    steps: `Brown the pork. | Add everything but the pineapple and braise for 80 minutes. | Add the pineapple and reduce until
      sticky.`,
  },
  {
    author: 6,
    title: 'Grilled Liempo, Backyard Style',
    picture: 'bacon+fire+onion',
    terms: 'Pork, Filipino, Pork meat, Hapunan, Main dish, Grilled, Beginner, Summer, Pang-negosyo',
    time: [10, 30],
    serves: 5,
    rated: [4.7, 61],
    needs: `1 kg Pork belly slabs; 0.5 cup Soy sauce @soy-sauce; 0.25 cup Banana ketchup @ketchup; 6 pc Calamansi; 8 clove Garlic`,
    steps: `Marinate overnight. | Grill over medium coals and turn often. | Baste with ketchup and oil in the last 5 minutes.`,
  },
  {
    author: 7,
    title: 'Soft Ensaymada',
    picture: 'croissant+butter+cheese-wedge',
    terms:
      'Desserts, Breakfast, Snacks, Spanish, Eggs, Merienda, Dessert, Baked, Skilled, Christmas, Vegetarian, Pang-negosyo',
    time: [150, 18],
    serves: 12,
    rated: [4.9, 92],
    needs: `500 g Flour @flour; 5 pc Egg yolks; 1 cup Evaporated milk @evaporated-milk; 200 g Butter; 7 g Yeast; 0.5 cup Sugar;
      165 g Cheese @cheese`,
    steps: `Knead flour, yolks, milk, yeast and sugar until silky, then work in half of the butter. | Let it double, coil the rolls
      and let them rise again. | Bake at 170 °C for 18 minutes. | Brush with butter, sugar and cheese.`,
  },
  {
    author: 8,
    title: 'Dorm-Room Tuna Sisig',
    picture: 'canned-food+onion+egg',
    terms:
      'Seafood, Filipino, Fish, Hapunan, Main dish, Stir-fried, Beginner, Quick & Easy, Budget-friendly, One pot, No pork',
    time: [5, 10],
    serves: 2,
    rated: [4.4, 73],
    needs: `360 g Tuna flakes @tuna; 1 pc Onion; 2 tbsp Mayonnaise @mayonnaise; 1 tbsp Soy sauce @soy-sauce; 1 pc Egg; 2 pc Chilies`,
    steps: `Drain the tuna and fry it until the edges crisp. | Add onion and chilies. | Take it off the heat, fold in mayonnaise and
      soy sauce, and crack the egg over it.`,
  },
  {
    author: 9,
    title: 'Kadyos, Baboy, Langka',
    picture: 'pot-of-food+beans+pineapple',
    terms: 'Soups & Stews, Pork, Filipino, Pork meat, Tanghalian, Main dish, Boiled, Home cook, Comfort Food',
    time: [20, 90],
    serves: 6,
    rated: [4.8, 39],
    needs: `1 cup Pigeon peas; 700 g Pork hocks; 3 cup Green jackfruit; 20 g Sour soup mix @sinigang-mix; 2 stalk Lemongrass`,
    steps: `Soak the peas overnight. | Boil hocks, peas and lemongrass for 70 minutes. | Add the jackfruit until soft and sour the soup
      to your taste.`,
  },
  {
    author: 11,
    title: 'Siopao Asado from the Rice Cooker',
    picture: 'dumpling+pig-face+chopsticks',
    terms: 'Snacks, Pork, Chinese, Pork meat, Merienda, Appetizer, Steamed, Skilled, Baon ideas',
    time: [90, 20],
    serves: 10,
    rated: [4.5, 36],
    needs: `400 g Flour @flour; 400 g Pork shoulder; 3 tbsp Soy sauce @soy-sauce; 2 tbsp Oyster sauce @oyster-sauce;
      2 tbsp Muscovado @brown-sugar; 7 g Yeast`,
    steps: `Braise the pork with sauces and sugar and shred it. | Let a soft dough rise, fill it and pleat the buns. | Steam them in two
      rounds of 15 minutes.`,
  },
  {
    author: 12,
    title: 'Double-Fried Bagnet',
    picture: 'bacon+tomato+salt',
    terms: 'Pork, Party Food, Filipino, Pork meat, Tanghalian, Main dish, Fried, Skilled, Crispy, Pang-negosyo',
    time: [20, 120],
    serves: 6,
    rated: [4.8, 58],
    needs: `1.5 kg Pork belly; 1 L Oil @cooking-oil; 2 tbsp Salt; 6 clove Garlic; 3 pc Tomatoes; 2 tbsp Shrimp paste @bagoong`,
    steps: `Boil the belly with salt and garlic for an hour and dry it well. | Fry slowly until pale gold and rest it. | Fry again, hot,
      until it blisters. | Serve with tomatoes and shrimp paste.`,
  },
  {
    author: 13,
    title: 'Buko Pandan in a Cup',
    picture: 'cup-with-straw+coconut+green-apple',
    terms: 'Desserts, Filipino, Coconut, Merienda, Dessert, No cooking, Beginner, Summer, Kid Favorite, Vegetarian',
    time: [30, 5],
    serves: 6,
    rated: [4.7, 67],
    needs: `3 cup Young coconut strips; 1 pack Green gelatin; 250 ml All-purpose cream @cream; 300 ml Condensed milk @condensed-milk`,
    steps: `Set the gelatin and cube it. | Fold everything together. | Chill for 3 hours.`,
  },
  {
    author: 14,
    title: "Tito Erning's Batchoy",
    picture: 'steaming-bowl+egg+pig-face',
    terms:
      'Soups & Stews, Noodles & Rice, Filipino, Noodles, Pork meat, Merienda, Main dish, Boiled, Skilled, Rainy season',
    time: [20, 120],
    serves: 5,
    rated: [4.7, 48],
    needs: `500 g Fresh noodles @canton; 1 kg Pork bones; 200 g Pork liver; 1 cup Crushed chicharon; 8 clove Garlic; 4 pc Eggs`,
    steps: `Simmer the bones for two hours. | Blanch noodles and liver. | Build the bowls, pour the boiling broth over them and finish with
      chicharon and garlic.`,
  },
  {
    author: 10,
    title: 'Inihaw na Pusit with Tomato Filling',
    picture: 'squid+tomato+fire',
    terms: 'Seafood, Filipino, Fish, Hapunan, Main dish, Grilled, Home cook, Summer, No pork, Healthy',
    time: [20, 10],
    serves: 4,
    rated: [4.6, 41],
    needs: `4 pc Medium squid; 3 pc Tomatoes; 1 pc Onion; 2 tbsp Soy sauce @soy-sauce; 4 pc Calamansi`,
    steps: `Clean the squid and fill it with tomato and onion. | Grill it hot for 3 minutes a side. | Slice and dress with soy sauce and
      calamansi.`,
  },
  {
    author: 7,
    title: 'Puto Cheese for Merienda',
    picture: 'cupcake+cheese-wedge+cooked-rice',
    terms:
      'Snacks, Desserts, Filipino, Rice, Merienda, Dessert, Steamed, Beginner, Kid Favorite, Vegetarian, Pang-negosyo',
    time: [10, 12],
    serves: 24,
    rated: [4.6, 79],
    needs: `2 cup Rice flour; 1 cup Coconut milk @coconut-milk; 0.75 cup Sugar; 1 tbsp Baking powder; 165 g Cheese @cheese`,
    steps: `Whisk a smooth batter. | Fill small molds to three quarters. | Steam for 10 minutes, top with cheese and steam 1 minute
      more.`,
  },
  {
    author: 8,
    title: 'Air Fryer Tokwa',
    picture: 'beans+onion+hot-pepper',
    terms:
      'Vegetables, Snacks, Filipino, Tofu, Merienda, Appetizer, Baked, Beginner, Air fryer, Vegetarian, Budget-friendly, Crispy',
    time: [10, 15],
    serves: 3,
    rated: [4.3, 33],
    needs: `2 pc Firm tofu; 2 tbsp Soy sauce @soy-sauce; 2 tbsp Vinegar @vinegar; 1 pc Red onion; 1 tbsp Oil @cooking-oil`,
    steps: `Press and cube the tofu and toss it with oil. | Air-fry at 200 °C for 15 minutes. | Dress with soy sauce, vinegar and
      onion.`,
  },
  {
    author: 1,
    title: 'Champorado with Tablea and Tuyo',
    picture: 'bowl-with-spoon+chocolate-bar+fish',
    terms:
      'Breakfast, Noodles & Rice, Filipino, Rice, Almusal, Main dish, Boiled, Beginner, Rainy season, Comfort Food, No pork',
    time: [5, 30],
    serves: 4,
    rated: [4.8, 52],
    needs: `1 cup Sticky rice; 4 pc Cacao tablea @tablea; 0.5 cup Muscovado @brown-sugar; 0.5 cup Evaporated milk @evaporated-milk;
      4 pc Dried herring`,
    steps: `Cook the rice in 5 cups of water and stir it. | Melt in tablea and sugar. | Swirl milk over the bowls and serve with fried
      herring.`,
  },
  {
    author: 1,
    title: 'Ginataang Bilo-Bilo',
    picture: 'bowl-with-spoon+coconut+banana',
    terms: 'Desserts, Snacks, Filipino, Coconut, Merienda, Dessert, Boiled, Home cook, Rainy season, Vegetarian',
    time: [20, 30],
    serves: 6,
    rated: [0, 0],
    needs: `2 cup Sticky rice flour; 400 ml Coconut milk @coconut-milk; 3 pc Saba bananas; 1 cup Purple yam; 0.5 cup Sugar`,
    steps: `Roll small balls from flour and water. | Simmer yam and bananas in coconut milk. | Add the balls until they float.`,
    state: 'draft',
  },
  {
    author: 1,
    title: 'Three-Minute Noodle Carbonara',
    picture: 'spaghetti+egg+bacon',
    terms: 'Noodles & Rice, Italian, Noodles, Hapunan, Main dish, Boiled, Beginner, Quick & Easy',
    time: [1, 3],
    serves: 1,
    rated: [0, 0],
    needs: `1 pack Instant noodles; 1 pc Egg; 50 ml All-purpose cream @cream`,
    steps: `Boil the noodles. | Stir in egg and cream.`,
    state: 'archived',
  },
];

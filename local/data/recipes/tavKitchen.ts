import type { RecipeRow } from '../recipes';

/** The house's own recipes. */
export const tavKitchen: RecipeRow[] = [
  {
    title: 'Classic Chicken Adobo',
    picture: 'poultry-leg+garlic+cooked-rice',
    terms: 'Chicken, Filipino, Chicken meat, Tanghalian, Main dish, Braised, Beginner, Comfort Food, Budget-friendly',
    time: [15, 45],
    serves: 6,
    rated: [4.8, 312],
    needs: `1 kg Chicken thighs; 0.5 cup Soy sauce @soy-sauce; 0.33 cup Vinegar @vinegar; 8 clove Garlic; 3 pc Bay leaves;
      1 tsp Black peppercorns; 2 tbsp Oil @cooking-oil`,
    steps: `Let the chicken rest in soy sauce and half of the garlic for 30 minutes. | Brown it on all sides in hot oil,
      then take it out and gild the rest of the garlic. | Return the chicken, add its marinade, bay leaves and pepper, and
      simmer for 25 minutes. | Pour in the vinegar and let it boil without stirring for 5 minutes. Serve when the sauce
      coats a spoon.`,
  },
  {
    title: 'Pork Sinigang with Kangkong',
    picture: 'pot-of-food+leafy-green+tomato',
    terms:
      'Soups & Stews, Pork, Filipino, Pork meat, Leafy greens, Hapunan, Main dish, Boiled, Beginner, Rainy season, Comfort Food',
    time: [15, 60],
    serves: 6,
    rated: [4.9, 428],
    needs: `1 kg Pork ribs; 40 g Tamarind soup mix @sinigang-mix; 2 pc Tomatoes; 1 pc Onion; 1 pc White radish;
      2 pc Eggplants; 1 pack Kangkong leaves; 2 pc Green finger chilies; 1 tbsp Fish sauce @fish-sauce`,
    steps: `Boil the ribs with onion and tomatoes and skim off the foam. | Simmer for 45 minutes until the meat is tender. |
      Add radish and eggplant, then the soup mix and fish sauce. | Turn off the heat, stir in kangkong and chilies, and
      cover for 2 minutes.`,
  },
  {
    title: 'Beef Caldereta for Fiesta',
    picture: 'shallow-pan-of-food+bell-pepper+potato',
    terms: 'Beef, Party Food, Filipino, Spanish, Beef meat, Potato, Tanghalian, Main dish, Braised, Home cook, Fiesta',
    time: [20, 90],
    serves: 8,
    rated: [4.7, 251],
    needs: `1 kg Beef brisket; 2 cup Tomato sauce @tomato-sauce; 3 pc Potatoes; 2 pc Carrots; 1 pc Red bell pepper;
      0.5 cup Green olives; 100 g Cheese @cheese; 2 tbsp Soy sauce @soy-sauce; 4 clove Garlic; 1 pc Onion`,
    steps: `Sear the beef until dark. | Soften garlic and onion in the same pot, pour in tomato sauce and 3 cups of water, and
      braise for 75 minutes. | Add potatoes and carrots for the last 15 minutes. | Melt in the cheese, then fold in bell
      pepper and olives.`,
  },
  {
    title: 'Sweet-Style Party Spaghetti',
    picture: 'spaghetti+hot-dog+cheese-wedge',
    terms: 'Noodles & Rice, Party Food, Filipino, Noodles, Merienda, Main dish, Boiled, Beginner, Kid Favorite',
    time: [10, 30],
    serves: 10,
    rated: [4.9, 503],
    needs: `900 g Spaghetti @spaghetti; 1 kg Sweet spaghetti sauce @spaghetti-sauce; 500 g Ground pork;
      6 pc Red hotdogs @hotdog; 0.5 cup Banana ketchup @ketchup; 200 g Cheese @cheese; 4 clove Garlic; 1 pc Onion`,
    steps: `Boil the pasta one minute short of the packet's time. | Fry garlic, onion, pork and sliced hotdogs. | Add sauce and
      ketchup and simmer for 15 minutes. | Toss with the pasta and shower it with cheese.`,
  },
  {
    title: 'Pancit Canton Guisado',
    picture: 'steaming-bowl+shrimp+carrot',
    terms:
      'Noodles & Rice, Party Food, Chinese, Filipino, Noodles, Shrimp, Merienda, Main dish, Stir-fried, Home cook, Quick & Easy',
    time: [20, 15],
    serves: 6,
    rated: [4.7, 196],
    needs: `454 g Canton noodles @canton; 200 g Shrimps; 150 g Chicken breast; 2 cup Cabbage; 1 pc Carrot; 1 cup Snow peas;
      3 tbsp Soy sauce @soy-sauce; 2 tbsp Oyster sauce @oyster-sauce; 3 clove Garlic; 2 pc Calamansi`,
    steps: `Stir-fry chicken and shrimps with garlic and set aside. | Cook the vegetables for 2 minutes; they should still snap. |
      Add 3 cups of stock and the sauces, then the noodles, and toss until they have drunk it. | Return the meat and squeeze
      calamansi over it.`,
  },
  {
    title: 'Crispy Fried Chicken with Gravy',
    picture: 'poultry-leg+french-fries+hot-beverage',
    terms: 'Chicken, American, Chicken meat, Hapunan, Main dish, Fried, Beginner, Kid Favorite, Crispy, Pang-negosyo',
    time: [20, 25],
    serves: 5,
    rated: [4.8, 377],
    needs: `1 kg Chicken pieces; 238 g Crispy breading @breading; 2 cup Oil @cooking-oil; 1 tbsp Calamansi juice @juice;
      2 tbsp Butter; 2 tbsp Flour @flour; 2 cup Chicken stock`,
    steps: `Rub the chicken with calamansi and rest it for 15 minutes. | Coat it twice in breading. | Fry at a steady medium heat
      for 15 minutes, turning once. | Brown butter and flour, whisk in the stock and season the gravy.`,
  },
  {
    title: 'Ginataang Hipon at Kalabasa',
    picture: 'shrimp+coconut+jack-o-lantern',
    terms:
      'Seafood, Vegetables, Filipino, Shrimp, Coconut, Tanghalian, Main dish, Boiled, Beginner, Holy Week, One pot, No pork',
    time: [15, 20],
    serves: 4,
    rated: [4.6, 144],
    needs: `500 g Shrimps; 400 ml Coconut milk @coconut-milk; 3 cup Squash; 1 cup String beans; 1 thumb Ginger; 3 clove Garlic;
      1 tbsp Shrimp paste @bagoong`,
    steps: `Soften ginger and garlic. | Simmer the squash in coconut milk until a fork goes in. | Add beans and shrimps for
      4 minutes. | Season with shrimp paste.`,
  },
  {
    title: 'Garlic Butter Shrimp',
    picture: 'fried-shrimp+butter+garlic',
    terms:
      'Seafood, Filipino, Shrimp, Hapunan, Main dish, Stir-fried, Beginner, Quick & Easy, Three ingredients, No pork',
    time: [10, 8],
    serves: 4,
    rated: [4.7, 208],
    needs: `750 g Large shrimps; 100 g Butter; 12 clove Garlic; 1 tbsp Calamansi juice @juice; 1 tsp Chili flakes`,
    steps: `Melt the butter slowly with the garlic. | Turn up the heat, add the shrimps and cook them for 2 minutes a side. |
      Finish with calamansi and chili.`,
  },
  {
    title: 'Tortang Talong with Corned Beef',
    picture: 'eggplant+egg+canned-food',
    terms:
      'Breakfast, Vegetables, Beef, Filipino, Eggs, Almusal, Main dish, Fried, Beginner, Budget-friendly, Quick & Easy, Baon ideas',
    time: [15, 15],
    serves: 4,
    rated: [4.5, 131],
    needs: `4 pc Long eggplants; 3 pc Eggs; 260 g Corned beef @corned-beef; 1 pc Onion; 0.25 cup Oil @cooking-oil;
      2 tbsp Banana ketchup @ketchup`,
    steps: `Grill the eggplants until the skin is black, then peel them. | Flatten them in beaten egg. | Top with corned beef and
      onion and fry both sides. | Serve with ketchup.`,
  },
  {
    title: 'Longsilog Breakfast Plate',
    picture: 'cooking+cooked-rice+bacon',
    terms: 'Breakfast, Pork, Filipino, Eggs, Rice, Almusal, Main dish, Fried, Beginner, Quick & Easy, Pang-negosyo',
    time: [5, 20],
    serves: 2,
    rated: [4.6, 167],
    needs: `250 g Garlic longganisa @longganisa; 3 cup Cold cooked rice @rice; 2 pc Eggs; 6 clove Garlic; 1 tbsp Vinegar @vinegar`,
    steps: `Simmer the longganisa in a little water, then let it fry in its own fat. | Gild the garlic, add the rice and toss. |
      Fry the eggs and serve it all with spiced vinegar.`,
  },
  {
    title: 'Ginisang Monggo Friday',
    picture: 'bowl-with-spoon+beans+leafy-green',
    terms:
      'Soups & Stews, Vegetables, Filipino, Leafy greens, Hapunan, Main dish, Boiled, Beginner, Holy Week, Budget-friendly, Healthy, No beef',
    time: [10, 50],
    serves: 5,
    rated: [4.4, 98],
    needs: `1.5 cup Mung beans; 155 g Sardines @sardines; 2 pc Tomatoes; 1 pc Onion; 3 clove Garlic; 2 cup Malunggay leaves;
      1 tbsp Fish sauce @fish-sauce`,
    steps: `Boil the beans until they burst. | Soften garlic, onion and tomatoes and add the sardines. | Join both, season and
      simmer for 10 minutes. | Stir in the malunggay just before serving.`,
  },
  {
    title: 'Creamy Leche Flan',
    picture: 'custard+egg+glass-of-milk',
    terms:
      'Desserts, Party Food, Spanish, Filipino, Eggs, Merienda, Dessert, Steamed, Home cook, Christmas, Vegetarian',
    time: [20, 45],
    serves: 8,
    rated: [4.9, 389],
    needs: `10 pc Egg yolks; 390 g Condensed milk @condensed-milk; 370 ml Evaporated milk @evaporated-milk; 1 cup Sugar;
      1 tsp Vanilla`,
    steps: `Melt the sugar in the molds until amber. | Stir yolks and milks without making foam, and strain them. | Cover the molds
      and steam on low heat for 40 minutes. | Chill overnight and turn out.`,
  },
  {
    title: 'Mango Graham Float',
    picture: 'shortcake+mango+cookie',
    terms:
      'Desserts, Party Food, Filipino, Merienda, Dessert, No cooking, Beginner, Summer, Kid Favorite, Three ingredients, Vegetarian',
    time: [25, 0],
    serves: 9,
    rated: [4.8, 344],
    needs: `3 pc Ripe mangoes; 500 ml All-purpose cream @cream; 300 ml Condensed milk @condensed-milk; 2 pack Graham crackers`,
    steps: `Whip the cold cream and fold in the condensed milk. | Layer crackers, cream and mango three times. | Freeze for
      6 hours and scatter crumbs over it.`,
  },
  {
    title: 'Lumpiang Shanghai',
    picture: 'burrito+carrot+hot-pepper',
    terms:
      'Pork, Party Food, Snacks, Chinese, Filipino, Pork meat, Merienda, Appetizer, Fried, Home cook, Crispy, Pang-negosyo',
    time: [40, 20],
    serves: 10,
    rated: [4.8, 295],
    needs: `500 g Ground pork; 25 pc Lumpia wrappers @lumpia-wrapper; 1 pc Carrot; 1 pc Onion; 1 pc Egg; 2 tbsp Soy sauce @soy-sauce;
      2 cup Oil @cooking-oil`,
    steps: `Mix pork, vegetables, egg and soy sauce. | Roll thin logs and seal them with water. | Fry in batches until golden. |
      Cut in two and serve with sweet chili sauce.`,
  },
  {
    title: 'Arroz Caldo with Crispy Garlic',
    picture: 'bowl-with-spoon+ginger-root+egg',
    terms:
      'Soups & Stews, Chicken, Noodles & Rice, Chinese, Chicken meat, Rice, Almusal, Main dish, Boiled, Beginner, Rainy season, Comfort Food',
    time: [10, 40],
    serves: 5,
    rated: [4.7, 182],
    needs: `1 cup Rice @rice; 500 g Chicken wings; 2 thumb Ginger; 8 clove Garlic; 2 tbsp Fish sauce @fish-sauce; 4 pc Boiled eggs;
      2 stalk Spring onions; 4 pc Calamansi`,
    steps: `Fry the garlic until crisp and keep it aside. | Cook ginger and chicken in the garlic oil. | Add rice and 7 cups of
      water and stir now and then for 35 minutes. | Top with egg, garlic and spring onions.`,
  },
];

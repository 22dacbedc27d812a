import type { RecipeRow } from '../recipes';

/** Recipes of the celebrity cooks. */
export const chefs: RecipeRow[] = [
  {
    author: 4,
    title: 'Smoked Kare-Kare with Oxtail',
    picture: 'pot-of-food+peanuts+eggplant',
    terms: 'Beef, Soups & Stews, Filipino, Beef meat, Hapunan, Main dish, Braised, Skilled, Fiesta, Comfort Food',
    time: [30, 180],
    serves: 8,
    rated: [4.9, 221],
    needs: `1.5 kg Oxtail; 50 g Kare-kare mix @kare-mix; 0.75 cup Peanut butter; 1 pc Banana heart; 2 pc Eggplants;
      2 cup String beans; 3 tbsp Sweet shrimp paste @bagoong`,
    steps: `Smoke the oxtail for 20 minutes, or sear it very dark. | Braise it for 2 and a half hours. | Whisk mix and peanut
      butter into the broth. | Blanch the vegetables apart so they stay green, and serve with shrimp paste.`,
  },
  {
    author: 5,
    title: 'Laing from Bicol',
    picture: 'leafy-green+coconut+hot-pepper',
    terms:
      'Vegetables, Filipino, Coconut, Leafy greens, Tanghalian, Side dish, Boiled, Skilled, Spicy, Healthy, No beef',
    time: [15, 60],
    serves: 5,
    rated: [4.7, 158],
    needs: `100 g Dried taro leaves; 800 ml Coconut milk @coconut-milk; 200 g Pork belly; 2 tbsp Shrimp paste @bagoong;
      6 pc Bird's eye chilies; 2 thumb Ginger; 5 clove Garlic`,
    steps: `Bring coconut milk, ginger, garlic, pork and shrimp paste to a simmer. | Lay the leaves on top and do not stir for
      30 minutes, or they itch. | Turn them under, add the chilies and cook until oil comes out.`,
  },
  {
    author: 4,
    title: 'Chicken Inasal over Charcoal',
    picture: 'meat-on-bone+lime+fire',
    terms: 'Chicken, Filipino, Chicken meat, Hapunan, Main dish, Grilled, Home cook, Summer, Pang-negosyo',
    time: [20, 40],
    serves: 4,
    rated: [4.9, 266],
    needs: `4 pc Chicken leg quarters; 0.5 cup Vinegar @vinegar; 0.25 cup Calamansi juice @juice; 3 stalk Lemongrass; 2 thumb Ginger;
      6 clove Garlic; 0.25 cup Annatto oil`,
    steps: `Crush lemongrass, ginger and garlic into vinegar and calamansi, and marinate for 4 hours. | Grill over a calm fire,
      bone side first. | Baste with annatto oil every 5 minutes until the juices run clear.`,
  },
  {
    author: 5,
    title: 'Bangus Sisig',
    picture: 'fish+onion+hot-pepper',
    terms: 'Seafood, Filipino, Fish, Hapunan, Appetizer, Stir-fried, Home cook, Crispy, Spicy, No pork',
    time: [20, 20],
    serves: 4,
    rated: [4.6, 139],
    needs: `1 pc Boneless milkfish; 2 pc Red onions; 3 tbsp Mayonnaise @mayonnaise; 1 tbsp Soy sauce @soy-sauce; 4 pc Green chilies;
      5 pc Calamansi`,
    steps: `Fry the milkfish until crisp and flake it. | Heat a sizzling plate and toss the fish with onion and chilies. | Bind it
      with mayonnaise, soy sauce and calamansi.`,
  },
  {
    author: 4,
    title: 'Ube Halaya Cheesecake',
    picture: 'shortcake+roasted-sweet-potato+cheese-wedge',
    terms: 'Desserts, Filipino, American, Merienda, Dessert, Baked, Expert, Christmas, Vegetarian',
    time: [40, 60],
    serves: 10,
    rated: [4.8, 174],
    needs: `2 cup Purple yam jam; 500 g Cream cheese @cheese; 1 cup All-purpose cream @cream; 3 pc Eggs; 2 pack Graham crackers;
      100 g Butter`,
    steps: `Press crumbs and butter into a tin. | Beat cheese, half of the jam, eggs and cream. | Bake in a water bath at 160 °C for
      55 minutes. | Cool slowly and cover with the rest of the jam.`,
  },
  {
    author: 5,
    title: 'Sotanghon Soup with Patola',
    picture: 'steaming-bowl+cucumber+chicken',
    terms:
      'Soups & Stews, Chicken, Noodles & Rice, Chinese, Chicken meat, Noodles, Almusal, Main dish, Boiled, Home cook, Rainy season, Healthy',
    time: [15, 30],
    serves: 5,
    rated: [4.5, 87],
    needs: `100 g Glass noodles @bihon; 400 g Chicken breast; 1 pc Sponge gourd; 1 pc Carrot; 4 clove Garlic; 1 tbsp Annatto oil;
      2 tbsp Fish sauce @fish-sauce`,
    steps: `Poach the chicken and pull it apart. | Fry garlic in annatto oil and add the broth. | Cook gourd and carrot for
      4 minutes, then the noodles for 3. | Return the chicken.`,
  },
];

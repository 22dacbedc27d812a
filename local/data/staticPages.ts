/** Pages that editors keep, by the name in their address. */
export const staticPages: Record<string, { title: string; body: string }[]> = {
  about_us: [
    {
      title: 'About us',
      body: '<h2>One kitchen, a million cooks</h2><p>Tav brings together people who cook every day. We make sauces and mixes; you make dinner. Here both meet.</p>',
    },
  ],
  contact_us: [
    {
      title: 'Contact us',
      body: '<p>Write to <a href="mailto:hello@tav.example">hello@tav.example</a> or call +63 2 8123 4567, Monday to Saturday, 8 am to 6 pm.</p>',
    },
  ],
  term_condition: [
    {
      title: 'Terms & Conditions',
      body: '<h3>1. Your account</h3><p>One account a person. Keep your password to yourself.</p><h3>2. What you post</h3><p>Recipes and photos stay yours. You let us show them in the app.</p><h3>3. Points</h3><p>Points are worth what the rewards page says and end with the year after the one in which you earned them.</p>',
    },
  ],
  privacy_policy: [
    {
      title: 'Privacy Policy',
      body: '<p>We keep what you tell us to run the app, and nothing longer than needed.</p><ul><li>Your contact data, to sign you in.</li><li>Your preferences, to suggest recipes.</li><li>Your orders, to deliver them.</li></ul>',
    },
  ],
  page: [
    {
      title: 'Instructions',
      body: '<ol><li>Choose a mission and tap Claim now.</li><li>Do what it says before midnight.</li><li>See your points grow.</li></ol>',
    },
  ],
  faq: [
    {
      title: 'How do I earn points?',
      body: '<p>Complete missions, review recipes and shop. Points arrive at once.</p>',
    },
    {
      title: 'When is my recipe published?',
      body: '<p>Our kitchen reads every recipe. It takes one to three days.</p>',
    },
    { title: 'Can I cook without an account?', body: '<p>Yes. You need one to save, comment and earn points.</p>' },
    { title: 'Where is my order?', body: '<p>Open the menu and choose My orders.</p>' },
  ],
};

const tseslint = require('typescript-eslint');
const reactHooks = require('eslint-plugin-react-hooks');

// An upper layer may import a lower one, never the other way round.
const LAYERS = ['app', 'navigation', 'screens', 'components', 'store', 'services', 'foundation', 'platform'];

// Called from everywhere, so they stand on the ground: they import nothing above `foundation`.
const GROUND = [
  'routeNames',
  'routeParams',
  'AppNavigator',
  'AppDialog',
  'notifications/displayNotification',
  'redirection/navigateToFunction',
  'redirection/processDeepLinkingData',
];
const groundFiles = GROUND.map((name) => `src/navigation/${name}.{ts,tsx}`);

const above = (layer) => LAYERS.slice(0, LAYERS.indexOf(layer));

// `../app/` isn't looked at: inside the store it is the slice of that name.
const forbidden = (layers, message) => ({
  regex: `^(@/|(\\.\\./)+(?!app/))(${layers.join('|')})/${layers.includes('navigation') ? `(?!(${GROUND.join('|')})$)` : ''}`,
  message,
});

const platformOnly = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'Alert', 'ToastAndroid', 'Modal'],
  message: 'Only the kit touches it: use the component of src/components.',
};

const layerRules = LAYERS.filter((layer) => above(layer).length > 0).map((layer) => ({
  files: [`src/${layer}/**/*.{ts,tsx}`],
  ignores: groundFiles,
  rules: {
    'no-restricted-imports': [
      'error',
      {
        paths: ['components', 'platform'].includes(layer) ? [] : [platformOnly],
        patterns: [forbidden(above(layer), `src/${layer} stands below it.`)],
      },
    ],
  },
}));

module.exports = tseslint.config(
  { ignores: ['node_modules', 'dist', '.cache', 'android', 'ios', 'docs', 'test-results'] },
  ...tseslint.configs.recommended,
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'off',
      // A `require` inside a function loads a heavy module or a screen on its first use.
      '@typescript-eslint/no-require-imports': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { ignoreRestSiblings: true }],
      '@typescript-eslint/consistent-type-imports': ['error', { disallowTypeAnnotations: false }],
      'no-console': ['error', { allow: ['error'] }],
    },
  },
  {
    files: ['src/**'],
    plugins: { 'react-hooks': reactHooks },
    rules: reactHooks.configs.recommended.rules,
  },
  { files: ['**/*.js'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  { files: ['scripts/**', 'local/**', 'e2e/**'], rules: { 'no-console': 'off' } },
  ...layerRules,
  {
    files: groundFiles,
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            forbidden(['app', 'screens', 'components', 'store', 'services'], 'This file stands on the ground.'),
          ],
        },
      ],
    },
  },
);

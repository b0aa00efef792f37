import js from '@eslint/js'
import vue from 'eslint-plugin-vue'
import ts from 'typescript-eslint'
import layers from './tools/layers.js'

/** What the oldest phones' engines lack (`vite.config.ts` names them) and the compiler takes: it knows years, not engines. */
const tooNew = {
  selector:
    'MemberExpression[property.name=/^(toReversed|toSorted|toSpliced|with|canParse|checkVisibility|showPopover|startViewTransition)$/]',
  message: 'The oldest phones that run the app do not know this.',
}

export default ts.config(
  { ignores: ['dist', 'dist-trial', 'node_modules', 'android', 'ios'] },
  js.configs.recommended,
  ts.configs.recommended,
  vue.configs['flat/essential'],
  {
    files: ['**/*.vue'],
    languageOptions: { parserOptions: { parser: ts.parser } },
  },
  {
    files: ['**/*.{ts,vue,js,mjs}'],
    plugins: { app: { rules: { layers } } },
    rules: {
      'app/layers': 'error',
      // The compiler knows names and types better.
      'no-undef': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      // Pages are named for what they show; one word is often enough.
      'vue/multi-word-component-names': 'off',
      // Without a ";" between them, which the formatter takes away, Vue cannot read two statements.
      'vue/no-restricted-syntax': [
        'error',
        { selector: 'VOnExpression[body.length>1]', message: 'Write several steps as a function.' },
        tooNew,
      ],
    },
  },
  {
    files: ['src/**/*.{ts,vue}'],
    ignores: ['**/*.test.ts'],
    rules: {
      'no-restricted-syntax': ['error', tooNew],
    },
  },
  {
    // Markup from outside reaches the page through the component that cleans it, and no other way.
    files: ['src/**/*.{ts,vue}'],
    ignores: ['src/ui/RichText.vue'],
    rules: {
      'vue/no-v-html': 'error',
      'no-restricted-properties': [
        'error',
        ...['innerHTML', 'outerHTML', 'insertAdjacentHTML'].map(property => ({ property })),
      ],
    },
  },
)

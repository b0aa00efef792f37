import js from '@eslint/js'
import vue from 'eslint-plugin-vue'
import ts from 'typescript-eslint'
import layers from './tools/layers.js'

/** Functions that the oldest supported web views lack (see `vite.config.ts`). The compiler checks the language version only. */
const tooNew = {
  selector:
    'MemberExpression[property.name=/^(toReversed|toSorted|toSpliced|with|canParse|checkVisibility|showPopover|startViewTransition)$/]',
  message: 'The oldest supported phones lack this function.',
}

/** `id`, `row.id`, `row?.id` and `String(row.id)` */
const idPaths = ['name', 'property.name', 'expression.property.name', 'arguments.0.name', 'arguments.0.property.name']
const namesId = side => `:matches(${idPaths.map(path => `[${side}.${path}=/(^|_)id$|Id$/]`).join()})`

/** Identifiers come as numbers or as texts. */
const sameId = {
  selector: [
    `BinaryExpression[operator=/^[!=]==$/]${namesId('left')}${namesId('right')}`,
    `CallExpression[callee.property.name=includes]${namesId('arguments.0')}`,
  ].join(),
  message: 'Compare identifiers with `sameId` or `hasId`.',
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
      // TypeScript checks this.
      'no-undef': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      'vue/multi-word-component-names': 'off',
      // Prettier removes the ";" between statements here, and Vue can't parse them without it.
      'vue/no-restricted-syntax': [
        'error',
        { selector: 'VOnExpression[body.length>1]', message: 'Write several steps as a function.' },
        tooNew,
        sameId,
      ],
    },
  },
  {
    files: ['src/**/*.{ts,vue}'],
    ignores: ['**/*.test.ts'],
    rules: {
      'no-restricted-syntax': ['error', tooNew, sameId],
    },
  },
  {
    // Outside markup must go through RichText.vue, which sanitises it.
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

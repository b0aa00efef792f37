// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { createApp, h } from 'vue'
import ChipChoice from './ChipChoice.vue'

it('emits every tap, also on the marked chip', () => {
  const told: string[] = []
  const page = document.createElement('main')
  const options = ['<1', '1'].map(age => ({ value: age, text: age }))
  const choice = { label: 'Age', options, modelValue: '<1', 'onUpdate:modelValue': (age: string) => told.push(age) }
  createApp(() => h(ChipChoice<string>, choice)).mount(page)
  for (const index of [0, 1, 0]) page.querySelectorAll('button')[index]!.click()
  expect(told).toEqual(['<1', '1', '<1'])
})

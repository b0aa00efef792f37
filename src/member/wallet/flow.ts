import type { Flow } from '../FlowTabs.vue'
import type { BalanceMovement } from './service'

const flows: Partial<Record<string, Exclude<Flow, 'all'>>> = { 1: 'spending', 4: 'spending', 2: 'income', 3: 'income' }

/** Nothing for movements of another kind: they stand among all of them only. */
export const flowOf = ({ class_type }: Pick<BalanceMovement, 'class_type'>) => flows[class_type]

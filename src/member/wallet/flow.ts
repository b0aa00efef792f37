import type { Flow } from '../FlowTabs.vue'
import type { BalanceMovement } from './service'

const flows: Partial<Record<string, Exclude<Flow, 'all'>>> = { 1: 'spending', 4: 'spending', 2: 'income', 3: 'income' }

/** Undefined for other kinds: they are only listed under "All". */
export const flowOf = ({ class_type }: Pick<BalanceMovement, 'class_type'>) => flows[class_type]

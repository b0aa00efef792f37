import type { CommandKey } from '../which-command'
import { booking } from './booking'
import { card } from './card'
import { carRental } from './car-rental'
import { carService } from './car-service'
import { clubMarket } from './club-market'
import { community } from './community'
import { golf } from './golf'
import { home } from './home'
import { hotels } from './hotels'
import { invoices } from './invoices'
import { mall } from './mall'
import { maps } from './maps'
import { member } from './member'
import { orders } from './orders'
import { pickers } from './pickers'
import { readCommand, type Command } from './read'
import { reviews } from './reviews'
import { signIn } from './sign-in'
import { ski } from './ski'
import { travel } from './travel'
import { uploads } from './uploads'

/**
 * The fields of each command's request, and the fields that the app reads of its answer. Each domain has a text:
 *
 *     NAME_OF_COMMAND
 *       sent id day? kind=A|B count=#     a valid request: "?" optional, "!" forbidden, "=A|B" allowed values, "=#" a number
 *       sent GET SMALL id                 GET, JSON or FILES if it isn't a form; SMALL with the mini program's header
 *       read data { list { id name } }    fields of records and of lists of records; "*" for any name
 */
const domains = [
  booking,
  card,
  carRental,
  carService,
  clubMarket,
  community,
  golf,
  home,
  hotels,
  invoices,
  mall,
  maps,
  member,
  orders,
  pickers,
  reviews,
  signIn,
  ski,
  travel,
  uploads,
]

const texts = new Map(
  domains.flatMap(domain => domain.trim().split('\n\n')).map(text => [text.slice(0, text.search(/\s/)), text]),
)
const commands = new Map<CommandKey, Command>()

/** Parsed on first use, as most runs need few of them. */
export const commandFor = (key: CommandKey) => {
  const known = commands.get(key)
  const text = texts.get(key)
  if (known || !text) return known
  const command = readCommand(text)
  commands.set(key, command)
  return command
}

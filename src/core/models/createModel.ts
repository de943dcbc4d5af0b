type Rules<Fields> = Record<string, (record: Fields) => unknown>

type Answers<Table> = {
  readonly [Name in keyof Table]: Table[Name] extends (record: never) => infer Answer
    ? Answer
    : never
}

/** Only the checks know this class: they refuse to spread one, as the copy would lose its answers. */
declare class Model {
  protected readonly isModel: true
}

/**
 * Records with read-only answers, worked out from the fields each time they are read:
 * `createModel<TicketFields>()({ isOnline: (ticket) => !ticket.bookNumber })`. The function that
 * makes them also copies them: `Object.assign(toTicket(ticket), { bookNumber })`.
 */
export function createModel<Fields extends object>() {
  return <Table extends Rules<Fields>>(table: Table) => {
    const answers = {}
    for (const [name, rule] of Object.entries(table)) {
      Object.defineProperty(answers, name, {
        get(this: Fields) {
          return rule(this)
        },
      })
    }

    // A record may be a model already, or carry a field by the name of an answer.
    return (record: Partial<Fields>): Fields & Answers<Table> & Model => {
      const fields = Object.entries(record).filter(([name]) => !(name in table))
      return Object.assign(Object.create(answers), Object.fromEntries(fields))
    }
  }
}

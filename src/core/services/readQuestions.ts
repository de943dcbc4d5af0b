import { readRecord, readText } from '../models/readAnswer'
import { rowsOf, unreadable } from './fetchRows'

type Asked = { value?: unknown }
type Question = Asked & { options?: readonly Asked[]; answer_options?: readonly Asked[] }

/** A survey or quiz as it was answered. One that asks nothing can't be shown, and is a failure. */
export function readQuestions<
  Form extends { description?: string; questions: readonly Question[] },
>(form: Form): Form {
  const questions = rowsOf(readRecord(form)?.questions)
  if (!questions.length) throw unreadable()
  return {
    ...form,
    description: readText(form.description),
    questions: questions.map(readQuestion),
  }
}

export function readQuestion<Row extends Question>(question: Row): Row {
  if (!readRecord(question)) throw unreadable()
  const { options, answer_options } = question
  return {
    ...withText(question),
    options: options && rowsOf(options).map(withText),
    // A question that is answered with a text may come without options.
    answer_options: rowsOf(answer_options).map(withText),
  }
}

/** Answers are told from one another by these texts, too. */
const withText = <Row extends Asked>(row: Row): Row => ({
  ...row,
  value: readText(row.value) ?? '',
})

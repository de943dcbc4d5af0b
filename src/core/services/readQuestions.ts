import { readRecord } from '../models/readAnswer'
import { rowsOf, unreadable } from './fetchRows'

type Question = { options?: readonly unknown[]; answer_options?: readonly unknown[] }

/** A survey or quiz as it was answered. One that asks nothing can't be shown, and is a failure. */
export function readQuestions<Form extends { questions: readonly Question[] }>(form: Form): Form {
  const questions = rowsOf(readRecord(form)?.questions)
  if (!questions.length) throw unreadable()
  return { ...form, questions: questions.map(readQuestion) }
}

export function readQuestion<Asked extends Question>(question: Asked): Asked {
  if (!readRecord(question)) throw unreadable()
  const { options, answer_options } = question
  return {
    ...question,
    options: options && rowsOf(options),
    // A question that is answered with a text may come without options.
    answer_options: rowsOf(answer_options),
  }
}

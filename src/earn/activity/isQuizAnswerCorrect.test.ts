import { isQuizAnswerCorrect } from './isQuizAnswerCorrect'

test.each([
  [
    'the right options in another order',
    'correct',
    { selected_answers: [2, 1], correct_answers: [1, 2] },
  ],
  [
    'the options 10 and 9 in another order',
    'correct',
    { selected_answers: [10, 9], correct_answers: [9, 10] },
  ],
  ['one of two right options', 'wrong', { selected_answers: [1], correct_answers: [1, 1] }],
  [
    'an option id sent as a string',
    'wrong',
    { selected_answers: ['1' as unknown as number], correct_answers: [1] },
  ],
  ['an empty list, but no right options,', 'wrong', { selected_answers: [] }],
  ['neither options nor right options', 'correct', {}],
  ['no content', 'wrong', undefined],
])('a quiz answer with %s is %s', (_name, verdict, answer) => {
  const before = JSON.stringify(answer)
  expect(isQuizAnswerCorrect(answer)).toBe(verdict === 'correct')
  expect(JSON.stringify(answer)).toBe(before)
})

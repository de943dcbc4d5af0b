type Rule = { accepts: RegExp; message: string }

const usernameRules: Rule[] = [
  { accepts: /./s, message: 'Username required' },
  {
    accepts: /^[a-z\d]+$/i,
    message: '* Username should only contain letters and digits (no spaces or special characters).',
  },
  {
    accepts: /^.{4,32}$/s,
    message:
      '* Username does not match characters length (username must be between 4 and 32 characters).',
  },
]

const passwordRules: Rule[] = [
  { accepts: /./s, message: 'Password required' },
  {
    accepts: /^[^<>]+$/,
    message: "* The following characters are not allowed: '<' and '>'.",
  },
]

const createCheck = (rules: Rule[]) => (text: string) =>
  rules.find(({ accepts }) => !accepts.test(text))?.message

/** Each function returns an error message, or undefined for valid input. */
export const credentialRules = {
  username: createCheck(usernameRules),
  password: createCheck(passwordRules),
}

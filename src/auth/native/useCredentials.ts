import { useState } from 'react'
import { credentialRules } from './credentialRules'

const noText = { username: '', password: '' }

type Name = keyof typeof noText

/** The two fields of the sign-in, and what is wrong with them. */
export function useCredentials() {
  const [values, setValues] = useState(noText)
  const [errors, setErrors] = useState<Partial<Record<Name, string>>>({})
  /** Whose rules have begun to run; from then on they do with every change. */
  const [checked, setChecked] = useState<Partial<Record<Name, boolean>>>({})

  const check = (name: Name, text: string) => {
    setChecked((others) => ({ ...others, [name]: true }))
    setErrors((others) => ({ ...others, [name]: credentialRules[name](text) }))
  }

  return {
    ...values,
    errors,
    isValid:
      !credentialRules.username(values.username) &&
      !credentialRules.password(values.password) &&
      values.password.trim() !== '',

    change: (name: Name, text: string) => {
      setValues((others) => ({ ...others, [name]: text }))
      if (checked[name] || text.trim()) check(name, text)
    },
    /** Whoever leaves either field should have typed a user name. */
    leave: () => {
      if (!checked.username) check('username', values.username)
    },
    forgetErrors: () => setErrors({}),
  }
}

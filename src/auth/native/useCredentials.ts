import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { credentialRules } from './credentialRules'

const noText = { username: '', password: '' }

type Name = keyof typeof noText

/** The two fields of the sign-in, and what is wrong with them. */
export function useCredentials() {
  const [values, setValues] = useState(noText)
  const [errors, setErrors] = useState<Partial<Record<Name, string>>>({})
  /** The fields that have been checked once, and are from then on with every change. */
  const [checked, setChecked] = useState<Partial<Record<Name, boolean>>>({})

  // Whoever comes back finds what was typed, but no old complaints.
  useFocusEffect(useCallback(() => setErrors({}), []))

  const check = (name: Name, text: string) => {
    setChecked((others) => ({ ...others, [name]: true }))
    setErrors((others) => ({ ...others, [name]: credentialRules[name](text) }))
  }

  // Whoever leaves either field should have typed a user name.
  const [hasLeft, setLeft] = useState(false)
  const checkUsername = useEffectEvent(() => {
    if (!checked.username) check('username', values.username)
  })
  useEffect(() => {
    if (!hasLeft) return
    // The message moves what lies below, which the player may just be pressing.
    const timer = setTimeout(checkUsername, 200)
    return () => clearTimeout(timer)
  }, [hasLeft])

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
    leave: () => setLeft(true),
  }
}

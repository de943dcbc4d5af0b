import { useEffect, useState } from 'react'
import { AnimatedLoading } from '../AnimatedLoading'
import { Button } from '../Button'
import { SpinnerOverlay } from '../SpinnerOverlay'
import { Example } from './Example'

const overlays = {
  'With a text': { textContent: 'Loading' },
  'With a long text': { textContent: 'Your ticket is being checked, this can take a moment' },
  'Without a text': {},
  'The back key hides it': { textContent: 'Loading', cancelable: true },
  'With another indicator': { textContent: 'Loading', customIndicator: <AnimatedLoading /> },
}

export function OverlaySection() {
  const [shown, setShown] = useState<keyof typeof overlays>()
  const [rounds, setRounds] = useState(0)

  useEffect(() => {
    if (!shown) return
    const timer = setTimeout(() => setShown(undefined), 2000)
    return () => clearTimeout(timer)
  }, [shown])

  return (
    <>
      <Example caption="SpinnerOverlay, each for two seconds">
        {(Object.keys(overlays) as (keyof typeof overlays)[]).map((name) => (
          <Button key={name} size="text" onPress={() => setShown(name)}>
            {name}
          </Button>
        ))}
        <SpinnerOverlay
          visible={Boolean(shown)}
          spinnerKey="example"
          {...(shown && overlays[shown])}
        />
      </Example>
      <Example caption="AnimatedLoading">
        <AnimatedLoading />
      </Example>
      <Example caption="AnimatedLoading that goes away">
        <Button size="text" onPress={() => setRounds(rounds + 1)}>
          For two seconds
        </Button>
        {rounds > 0 && <AnimatedLoading key={rounds} removein={2000} />}
      </Example>
    </>
  )
}

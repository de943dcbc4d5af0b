import { useEffect, useState } from 'react'
import { AnimatedLoading } from '../AnimatedLoading'
import { Button } from '../Button'
import { SpinnerOverlay } from '../SpinnerOverlay'
import { Example } from './Example'

const overlays = {
  'With a text': { textContent: 'Loading' },
  'With a long text': { textContent: 'Your ticket is being checked, this can take a moment' },
  'Without a text': {},
  'The back button hides it': { textContent: 'Loading', cancelable: true },
  'With another indicator': { textContent: 'Loading', customIndicator: <AnimatedLoading /> },
}

export function OverlaySection() {
  const [openOverlay, setOpenOverlay] = useState<keyof typeof overlays>()
  const [runs, setRuns] = useState(0)

  useEffect(() => {
    if (!openOverlay) return
    const timer = setTimeout(() => setOpenOverlay(undefined), 2000)
    return () => clearTimeout(timer)
  }, [openOverlay])

  return (
    <>
      <Example caption="SpinnerOverlay, each for two seconds">
        {(Object.keys(overlays) as (keyof typeof overlays)[]).map((name) => (
          <Button key={name} size="text" onPress={() => setOpenOverlay(name)}>
            {name}
          </Button>
        ))}
        <SpinnerOverlay
          visible={Boolean(openOverlay)}
          spinnerKey="example"
          {...(openOverlay && overlays[openOverlay])}
        />
      </Example>
      <Example caption="AnimatedLoading">
        <AnimatedLoading />
      </Example>
      <Example caption="AnimatedLoading that goes away">
        <Button size="text" onPress={() => setRuns(runs + 1)}>
          For two seconds
        </Button>
        {runs > 0 && <AnimatedLoading key={runs} removein={2000} />}
      </Example>
    </>
  )
}

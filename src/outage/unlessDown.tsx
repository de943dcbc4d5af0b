import type { ComponentType } from 'react'
import { LoyaltyGatewayDownScreen } from './LoyaltyGatewayDownScreen'
import { LoyaltyServiceDownScreen } from './LoyaltyServiceDownScreen'
import { UseLoyaltyServiceStatus } from './UseLoyaltyServiceStatus'

/** Another component with every call would begin anew with every drawing. */
const made = { service: new Map<unknown, unknown>(), gateway: new Map<unknown, unknown>() }

/**
 * The first screen of a stack, or the notice of an outage in its place. Some screens need the loyalty
 * service, others its gateway alone.
 */
export function unlessDown<Props extends object>(
  Usual: ComponentType<Props>,
  needs: keyof typeof made,
) {
  function ScreenUnlessDown(props: Props) {
    const { isLoyaltyGatewayDown, isLoyaltyServiceDown } = UseLoyaltyServiceStatus()
    if (isLoyaltyGatewayDown) return <LoyaltyGatewayDownScreen />
    if (isLoyaltyServiceDown && needs === 'service') return <LoyaltyServiceDownScreen />
    return <Usual {...props} />
  }

  if (!made[needs].has(Usual)) made[needs].set(Usual, ScreenUnlessDown)
  return made[needs].get(Usual) as ComponentType<Props>
}

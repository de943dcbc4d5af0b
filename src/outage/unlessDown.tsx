import type { ComponentType } from 'react'
import { LoyaltyGatewayDownScreen } from './LoyaltyGatewayDownScreen'
import { LoyaltyServiceDownScreen } from './LoyaltyServiceDownScreen'
import { UseLoyaltyServiceStatus } from './UseLoyaltyServiceStatus'

/** Another component with every call would begin anew with every drawing. */
const made = {
  needsService: new Map<unknown, unknown>(),
  needsGateway: new Map<unknown, unknown>(),
}

/**
 * The first screen of a stack, or the notice of an outage in its place. Some screens can do without
 * the loyalty service, none without its gateway.
 */
export function unlessDown<Props extends object>(
  Usual: ComponentType<Props>,
  { needsService = true } = {},
) {
  function ScreenUnlessDown(props: Props) {
    const { isLoyaltyGatewayDown, isLoyaltyServiceDown } = UseLoyaltyServiceStatus()
    if (isLoyaltyGatewayDown) return <LoyaltyGatewayDownScreen />
    if (isLoyaltyServiceDown && needsService) return <LoyaltyServiceDownScreen />
    return <Usual {...props} />
  }

  const choices = needsService ? made.needsService : made.needsGateway
  if (!choices.has(Usual)) choices.set(Usual, ScreenUnlessDown)
  return choices.get(Usual) as ComponentType<Props>
}

import { useEffect, useEffectEvent, useState } from 'react'
import type { TicketSubmissionPrizeDTOList } from '../../core/models/tickets/TicketSubmissionPrizeDTOList'
import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { findRevealGame } from './findRevealGame'
import { toGameParams } from './toGameParams'

/** How long the back end has for the start before the game opens. */
const pause = 500

type Given = {
  prizes: TicketSubmissionPrizeDTOList
  /** Whether the back end lets the game open. */
  canStart: boolean
  isStarting?: boolean
  startGame: (tokenKey: string) => void
  skipGame: (tokenKey: string) => void
  onOpen: () => void
  onSkipped: () => void
  /** The player has left by the game's own way out, or by another one. */
  onCompleted: (tokenKey: string, isCompleted: boolean) => void
}

/** Starts the small game of a ticket, or leaves it out. */
export function useRevealGame({ prizes, canStart, isStarting = false, ...given }: Given) {
  const [asked, setAsked] = useState<{ key: string; isDue: boolean }>()
  const game = findRevealGame(prizes)
  const isAsked = asked !== undefined && asked.key === game?.key
  const isDue = isAsked && asked.isDue

  useEffect(() => {
    if (!asked || asked.isDue) return
    const timer = setTimeout(() => setAsked({ ...asked, isDue: true }), pause)
    return () => clearTimeout(timer)
  }, [asked])

  const open = useEffectEvent(() => {
    if (!game) return
    const params = toGameParams(prizes, game, (isCompleted) =>
      given.onCompleted(game.key, isCompleted),
    )
    given.onOpen()
    NavigationUtil.navigate('DigitalRevealGameWebviewScreen', params)
  })
  useEffect(() => {
    if (isDue && canStart) open()
  }, [isDue, canStart])

  function play(key: string) {
    given.startGame(key)
    setAsked({ key, isDue: false })
  }

  function skip(key: string) {
    setAsked(undefined)
    if (key) given.skipGame(key)
    given.onSkipped()
  }

  return {
    /** Absent without a game, or without its settings. */
    onPlayGame: game?.key && game.face && game.gameConfig ? () => play(game.key) : undefined,
    onSkipGamePlay: game && (() => skip(game.key)),
    isStarting: isAsked && (!isDue || isStarting),
    hasFailed: isDue && !isStarting && !canStart,
  }
}

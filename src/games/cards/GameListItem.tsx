import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { drawnOnChange } from '../../ui/cards/drawnOnChange'
import { spacingVariables } from '../../ui/theme/variables'
import { useCustomeDimensions } from '../../ui/useCustomeDimensions'
import { ListGameCard } from './ListGameCard'

type Props = Pick<
  ComponentProps<typeof ListGameCard>,
  'data' | 'superBonusBadge' | 'style' | 'onPress'
>

/** A game in a cell of half the window's width. */
export const GameListItem = drawnOnChange(function GameListItem({ style, ...card }: Props) {
  const { width } = useCustomeDimensions()
  return (
    <View style={[styles.cell, { width: (width - 16) / 2 }, style]}>
      <ListGameCard {...card} />
    </View>
  )
})

const styles = StyleSheet.create({ cell: { padding: spacingVariables.hs1 } })

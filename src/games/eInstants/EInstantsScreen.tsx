import { StyleSheet } from 'react-native'
import { Reachable } from '../../platform/views/Reachable'
import { Container } from '../../ui/Container'
import { EInstantGamesList } from './EInstantGamesList'
import { EInstantSortModal } from './EInstantSortModal'
import { eInstantOrders } from './sortEInstants'
import { useEInstants } from './useEInstants'

/** All digital instant games. The button in the header offers to put some of them first. */
export function EInstantsScreen() {
  const { games, loading, selectedFilter, isChoosing, choose } = useEInstants()

  return (
    <Container style={styles.screen}>
      <Reachable when={!isChoosing}>
        {/* A list in another order is read from its top. */}
        <EInstantGamesList key={selectedFilter} games={games} loading={loading} />
      </Reachable>
      {isChoosing && (
        <EInstantSortModal filters={eInstantOrders} selected={selectedFilter} onOk={choose} />
      )}
    </Container>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })

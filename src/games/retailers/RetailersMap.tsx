import { useIsFocused } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { Container } from '../../ui/Container'
import { RetailersMapView } from './RetailersMapView'

/** The map of the retailers. Each visit starts at the player's current position. */
export function RetailersMap() {
  const isFocused = useIsFocused()
  return <Container style={styles.screen}>{isFocused && <RetailersMapView />}</Container>
}

const styles = StyleSheet.create({ screen: { flex: 1 } })

import { useIsFocused } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { Container } from '../../ui/Container'
import { RetailersMapView } from './RetailersMapView'

/** The map of the stores. Each visit begins where the player is then. */
export function RetailersMap() {
  const isFocused = useIsFocused()
  return <Container style={styles.screen}>{isFocused && <RetailersMapView />}</Container>
}

const styles = StyleSheet.create({ screen: { flex: 1 } })

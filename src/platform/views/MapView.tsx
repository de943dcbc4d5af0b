import Constants from 'expo-constants'
import { useEffect, useRef, useState, type ReactNode } from 'react'
import { StyleSheet, type ImageRequireSource, type ImageURISource } from 'react-native'
import PhoneMap, { Callout, Marker } from 'react-native-maps'
import { deviceInfo } from '../device/deviceInfo'
import type { Position } from '../device/position'

/** A part of the map: its centre, and how far it reaches in degrees. */
export type Region = Position & { latitudeDelta: number; longitudeDelta: number }

export type MapMarker = Position & {
  /** No two markers have the same id. */
  id: string
  title: string
  description: string
  /** Takes the place of the map's own pin. */
  image?: ImageRequireSource | ImageURISource
  onPress: () => void
  /** Shows in the bubble in place of the title and the description. */
  bubble?: ReactNode
  onBubblePress?: () => void
}

type Props = {
  /** The map moves here whenever it is given another record. */
  region: Region
  /** The player can't move it. */
  isStatic?: boolean
  markers: readonly MapMarker[]
  /** The player takes hold of the map. */
  onTouched: () => void
  /** The map has come to rest, after its own moves as well. */
  onSettled: (region: Region) => void
}

/** Android ends an app that draws a map without a key. */
export const hasMap = deviceInfo.os === 'ios' || Constants.expoConfig?.extra?.hasMapsKey === true

/** The phone's own map. */
export function MapView({ region, isStatic, markers, onTouched, onSettled }: Props) {
  const map = useRef<PhoneMap>(null)
  const [first] = useState(region)
  // Until the map is ready, Android drops what it is told.
  const [isReady, setReady] = useState(false)

  useEffect(() => {
    if (isReady && region !== first) map.current?.animateToRegion(region)
  }, [isReady, region, first])

  return (
    <PhoneMap
      ref={map}
      initialRegion={first}
      showsUserLocation={false}
      showsMyLocationButton={false}
      zoomEnabled={!isStatic}
      zoomControlEnabled={!isStatic}
      rotateEnabled={!isStatic}
      scrollEnabled={!isStatic}
      moveOnMarkerPress={!isStatic}
      style={StyleSheet.absoluteFill}
      onTouchStart={onTouched}
      onMapReady={() => setReady(true)}
      onRegionChangeComplete={onSettled}
    >
      {markers.map(({ id, latitude, longitude, bubble, onBubblePress, ...marker }) => (
        <Marker
          key={id}
          identifier={id}
          coordinate={{ latitude, longitude }}
          // Where the map can't move, there is no room for the bubble.
          title={isStatic ? undefined : marker.title}
          description={isStatic ? undefined : marker.description}
          tracksViewChanges={false}
          tracksInfoWindowChanges={false}
          stopPropagation
          image={marker.image}
          onPress={marker.onPress}
          onCalloutPress={onBubblePress}
        >
          {bubble && !isStatic && <Callout tooltip>{bubble}</Callout>}
        </Marker>
      ))}
    </PhoneMap>
  )
}

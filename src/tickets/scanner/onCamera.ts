/** Colours over the camera's picture, which no theme changes. */
export const onCamera = {
  text: '#FFFFFF',
  accent: '#FFD200',
  track: '#999999',
  /** Lets texts be read before a bright picture. */
  shade: 'rgba(0,0,0,0.65)',
}

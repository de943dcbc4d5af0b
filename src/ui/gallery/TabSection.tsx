export function TabSection() {
  return null
}

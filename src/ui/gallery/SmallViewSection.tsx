export function SmallViewSection() {
  return null
}

export function CardKitSection() {
  return null
}

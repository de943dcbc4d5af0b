export function TextSection() {
  return null
}

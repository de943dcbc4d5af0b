export function FilterSection() {
  return null
}

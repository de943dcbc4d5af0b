export function DialogSection() {
  return null
}

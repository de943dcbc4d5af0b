export function FormSection() {
  return null
}

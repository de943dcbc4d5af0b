import { places } from '../data/places.ts'
import type { Handler, Routes } from '../http.ts'

/** The service refuses with status 200, too. */
const withKey =
  (answer: Handler): Handler =>
  (request, world) =>
    request.query.get('key') ? answer(request, world) : { status: 'REQUEST_DENIED' }

/** Places whose description has a word that begins with each of the typed ones. */
const findPlaces: Handler = ({ query }) => {
  const typed = wordsOf(query.get('input') ?? '')
  const predictions = places
    .filter(({ description }) => {
      const words = wordsOf(description)
      return typed.every((start) => words.some((word) => word.startsWith(start)))
    })
    .map(({ description, place_id }) => ({ description, place_id }))
    .slice(0, 5)

  return { status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions }
}

const wordsOf = (text: string) => text.toLowerCase().split(/\W+/).filter(Boolean)

const showPlace: Handler = ({ query }) => {
  const place = places.find(({ place_id }) => place_id === query.get('placeid'))
  if (!place) return { status: 'NOT_FOUND' }
  const { description, address_components } = place
  return { status: 'OK', result: { address_components, formatted_address: description } }
}

/** The service for places, which isn't the lottery's. */
export const placesRoutes: Routes = {
  'GET /place/autocomplete/json': withKey(findPlaces),
  'GET /place/details/json': withKey(showPlace),
}

import { pageOf, Reply, type Handler, type Routes } from '../http.ts'
import { drawMapTile } from '../pictures/drawMapTile.ts'
import { drawPicture } from '../pictures/drawPicture.ts'
import { writePdf } from '../pictures/writePdf.ts'
import { notFound } from '../refuse.ts'
import type { World } from '../world.ts'

const listAdvertisements: Handler = ({ query }, { media }) => {
  const [tag, published] = [query.get('tag.equals'), query.get('published.equals')]
  const rows = media.advertisements
    .filter((advertisement) => !tag || advertisement.tag === tag)
    .filter(
      (advertisement) =>
        !published || advertisement.published === (published.toLowerCase() === 'true'),
    )
    .toSorted((a, b) => a.priority - b.priority || b.createdDate.localeCompare(a.createdDate))
  return pageOf(rows, query)
}

const drawGameTypeId = 2

type Owner = { title?: string; name?: string; gameTypeId?: number }

/** Finds the record that a picture belongs to, such as a game or a reward. */
function findOwner(fileName: string, world: World): Owner {
  const lists = Object.values(world).flatMap((subject) =>
    Object.values(subject).filter(Array.isArray),
  )
  const records = lists
    .flat()
    .filter((item) => typeof item === 'object' && item !== null) as object[]
  return records.find((record) => Object.values(record).includes(fileName)) ?? {}
}

const getFile: Handler = ({ params: { name = '' } }, world) => {
  if (name.endsWith('.pdf')) {
    const heading = name.replace(/\.pdf$/, '').replaceAll(/[-_]+/g, ' ')
    const document = writePdf(heading.charAt(0).toUpperCase() + heading.slice(1), [
      'Open to residents of Orvale aged 18 or over.',
      'Each ticket can be entered once. Winners are drawn at random.',
      'Prizes must be claimed within 90 days of the drawing.',
    ])
    return new Reply(200, document, { 'content-type': 'application/pdf' })
  }
  const { title, name: ownerName, gameTypeId } = findOwner(name, world)
  // Draw games have jackpots instead of tickets.
  const pictureName = gameTypeId === drawGameTypeId ? name.replace(/^game/, 'jackpot') : name
  return new Reply(200, drawPicture(pictureName, title ?? ownerName), {
    'content-type': 'image/svg+xml',
    'cache-control': 'max-age=3600',
  })
}

const listRetailers: Handler = ({ query }, { media }) => {
  const isNear = (value: number, center: string, span: string) =>
    Math.abs(value - Number(query.get(center))) <= Number(query.get(span) ?? 0.1) / 2
  return media.retailers.filter(
    ({ latitude, longitude }) =>
      isNear(latitude, 'latitude', 'latitudeDelta') &&
      isNear(longitude, 'longitude', 'longitudeDelta'),
  )
}

export const mediaRoutes: Routes = {
  'GET /media/api/advertisements': listAdvertisements,
  'GET /media/api/announcements': ({ query }) => pageOf([], query),
  'GET /media/api/advertisements/:id': ({ params }, { media }) =>
    media.advertisements.find(({ id }) => id === Number(params.id)) ?? notFound,
  'GET /media/api/tags': (_, { media }) => media.tags,
  'GET /media/api/file/:name': getFile,
  'GET /retailer/api/stores/location': listRetailers,
  'GET /map/tiles/:zoom/:x/:y': ({ params }) =>
    new Reply(200, drawMapTile(Number(params.x), Number(params.y)), {
      'content-type': 'image/svg+xml',
      'cache-control': 'max-age=3600',
    }),
}

type Press = { timestamp: number; pageX: number; pageY: number; target: unknown }

let lastPress: Press | undefined

/**
 * The second of two quick presses is meant for the element that the first one hit. If the first one
 * opened or closed a page, another button may now be under the finger. `count` is for browsers that
 * count quick presses at the same place.
 */
export function isMisplacedPress(press: Press, count = 1) {
  const isSecond =
    count > 1 ||
    (!!lastPress &&
      press.timestamp - lastPress.timestamp < 300 &&
      Math.hypot(press.pageX - lastPress.pageX, press.pageY - lastPress.pageY) < 20)
  if (isSecond && press.target !== lastPress?.target) return true
  lastPress = press
  return false
}

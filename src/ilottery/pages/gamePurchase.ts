/** What the vendor's widget is opened with to sell a game. */
export const gamePurchase = (gameId: unknown) => ({
  widgetName: 'loadGame',
  widgetData: gameId,
  title: 'Buy',
  isPublic: true,
  goBack: true,
})

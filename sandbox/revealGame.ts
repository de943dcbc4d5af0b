type Game = { name: string; gameId: string; retailPrice: number }

/** What the game reveals, or adds to its settings: JSON text with keys of the platform's own. */
type Fields = Record<string, string | number | boolean>

/** The small game that reveals the prizes of a ticket. */
export const revealGame = (game: Game, prizes: Fields, settings: Fields = {}) => ({
  face: JSON.stringify(prizes),
  gameConfig: JSON.stringify({
    Vendor: 'KVT',
    Game_Url: '{games}/scratch/index.html',
    Game_Name: `${game.name} Reveal`,
    Game_Number: game.gameId,
    Action_Type: 'scratch',
    Ticket_Price: game.retailPrice,
    Game_Config: { hideExitButtons: false },
    ...settings,
  }),
  // The pages of this vendor stand on their own.
  themeHostName: settings.Vendor === 'SGI' ? '{games}/sgi/index.html' : '',
})

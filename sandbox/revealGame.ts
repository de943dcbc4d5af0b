type Game = { name: string; gameId: string; retailPrice: number }

/** The small game that reveals prizes; the platform writes it as JSON text, with keys of its own. */
export const revealGame = ({ name, gameId, retailPrice }: Game) => ({
  face: JSON.stringify({ Points: 40, Entries: 5 }),
  gameConfig: JSON.stringify({
    Vendor: 'KVT',
    Game_Url: '{games}/scratch/index.html',
    Game_Name: `${name} Reveal`,
    Game_Number: gameId,
    Action_Type: 'scratch',
    Ticket_Price: retailPrice,
    Game_Config: { hideExitButtons: false },
  }),
  themeHostName: '{games}/scratch/index.html',
})

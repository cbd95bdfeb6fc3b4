/*
 * Holds the Brazilian Portuguese wording for a catalogue of gym exercises, as one constant object
 * with no logic of its own. Each exercise key leads to a short display name and a description that
 * covers the setup, the movement and then a typical mistake. The English camelCase keys tie a text
 * to its exercise, while the strings carry the translation. The import is type-only, so it is
 * erased on compilation and this module loads nothing from the exercises module at run time;
 * turning it into a value import would add a load-time dependency and could create an import
 * cycle.
 */
import type { ExerciseTexts } from '../exercises/all'

/**
 * The annotation makes the compiler check this literal against ExerciseTexts right here, and gives
 * importers that declared type instead of one inferred from the entries. Keys are identifiers, so
 * translate only the values: ezBarCurl keeps its key while its name reads "Rosca direta com barra
 * W". Descriptions are single plain strings that end with a sentence opened by "Erro comum:"; keep
 * that label and position when editing, so the entries read alike. Near twins differ in the detail
 * that matters, as hangingKneeRaise brings the knees to the chest while hangingLegRaise lifts
 * extended legs to at least hip height.
 */
export const pt: ExerciseTexts = {
  benchPress: {
    name: 'Supino reto com barra',
    description:
      'Deite-se com os olhos embaixo da barra, escápulas juntas e pés firmes no chão. Desça a barra até a parte baixa do peito e empurre até ela ficar acima dos ombros. Erro comum: quicar a barra no peito.',
  },
  inclineBenchPress: {
    name: 'Supino inclinado com barra',
    description:
      'Ajuste o banco em cerca de 30 graus e junte as escápulas. Desça a barra até logo abaixo das clavículas e empurre reto para cima. Erro comum: inclinar tanto o banco que vira desenvolvimento de ombros.',
  },
  declineBenchPress: {
    name: 'Supino declinado com barra',
    description:
      'Prenda as pernas e tire a barra do suporte com os braços estendidos, de preferência com ajuda. Desça até o fim do esterno e empurre até acima dos ombros. Erro comum: descer a barra em direção ao pescoço.',
  },
  dumbbellBenchPress: {
    name: 'Supino reto com halteres',
    description:
      'Ao deitar, traga os halteres das coxas para cima, punhos alinhados sobre os cotovelos. Desça ao lado do peito até sentir alongar e empurre para cima e um pouco para dentro. Erro comum: deixar os punhos dobrarem para trás.',
  },
  inclineDumbbellPress: {
    name: 'Supino inclinado com halteres',
    description:
      'Ajuste o banco em cerca de 30 graus e segure os halteres acima dos ombros. Desça até os lados da parte alta do peito, cotovelos meio fechados, e empurre. Erro comum: tirar o quadril do banco para terminar a repetição.',
  },
  machineChestPress: {
    name: 'Supino na máquina',
    description:
      'Ajuste o assento para que os pegadores fiquem na altura do meio do peito. Empurre até quase estender os braços e volte até alongar o peito. Erro comum: deixar os ombros rolarem para a frente no fim do movimento.',
  },
  dumbbellFly: {
    name: 'Crucifixo com halteres',
    description:
      'Deite-se no banco reto com os halteres acima do peito, palmas frente a frente e cotovelos levemente flexionados. Abra os braços em um arco amplo até a altura do peito e feche pelo mesmo caminho. Erro comum: dobrar cada vez mais os cotovelos até virar supino.',
  },
  cableCrossover: {
    name: 'Crossover na polia alta',
    description:
      'Coloque as duas polias no alto, dê um passo à frente entre elas e incline um pouco o tronco. Leve as mãos para baixo até se encontrarem na frente do quadril e volte devagar. Erro comum: empurrar com o tríceps em vez de abraçar com o peito.',
  },
  lowCableFly: {
    name: 'Crossover na polia baixa',
    description:
      'Coloque as duas polias embaixo e fique um passo à frente delas, peito aberto. Suba as mãos até se encontrarem na altura do queixo e desça com controle. Erro comum: subir os ombros junto com as mãos.',
  },
  pecDeck: {
    name: 'Voador',
    description:
      'Ajuste o assento para que os braços fiquem paralelos ao chão, costas no encosto. Junte os pegadores, segure um instante e abra até alongar o peito. Erro comum: deixar o peso puxar os ombros muito para trás.',
  },
  pushUp: {
    name: 'Flexão de braços',
    description:
      'Mãos um pouco além da largura dos ombros, corpo em linha reta da cabeça aos calcanhares. Desça o peito até quase tocar o chão e empurre até estender os braços. Erro comum: deixar o quadril cair.',
  },
  inclinePushUp: {
    name: 'Flexão de braços inclinada',
    description:
      'Apoie as mãos em um banco ou mesa firme; quanto mais alto, mais fácil. Desça o peito até a borda com o corpo reto e empurre de volta. Erro comum: esticar o pescoço para chegar antes à borda.',
  },
  chestDip: {
    name: 'Mergulho nas paralelas',
    description:
      'Apoie-se nas paralelas com os braços estendidos e incline o peito para a frente. Desça até os braços ficarem paralelos ao chão e empurre para subir. Erro comum: despencar tão fundo que os ombros rolam para a frente.',
  },
  bandChestPress: {
    name: 'Supino com elástico',
    description:
      'Prenda o elástico atrás de você na altura do peito e avance até ele esticar. Empurre as duas mãos para a frente até estender os braços e volte devagar. Erro comum: deixar o elástico puxar os braços de volta de uma vez.',
  },
  deadlift: {
    name: 'Levantamento terra',
    description:
      'Fique com a barra sobre o meio dos pés, segure-a por fora das canelas e deixe as costas retas. Empurre o chão e suba com a barra rente às pernas; desça do mesmo jeito. Erro comum: arrancar a barra do chão com as costas curvadas.',
  },
  barbellRow: {
    name: 'Remada curvada com barra',
    description:
      'Incline o tronco a partir do quadril até o peito apontar para o chão, joelhos soltos e costas retas. Puxe a barra até as costelas de baixo e desça até estender os braços. Erro comum: levantar o tronco um pouco a cada repetição.',
  },
  pendlayRow: {
    name: 'Remada Pendlay',
    description:
      'Barra no chão sobre o meio dos pés, costas retas e paralelas ao chão. Puxe rápido até a parte baixa do peito e volte a apoiar a barra no chão a cada repetição. Erro comum: levantar o peito ao encontro da barra.',
  },
  tBarRow: {
    name: 'Remada cavalinho',
    description:
      'Fique com um pé de cada lado da barra, segure o puxador e incline o tronco com as costas retas. Puxe até a barriga, aperte as escápulas e desça devagar. Erro comum: colocar tanta carga que só o quadril move o peso.',
  },
  dumbbellRow: {
    name: 'Remada unilateral com halter',
    description:
      'Uma mão e um joelho no banco, costas retas, halter pendurado embaixo do ombro. Puxe o cotovelo em direção ao quadril e desça até alongar as costas. Erro comum: girar o tronco para jogar o peso para cima.',
  },
  chestSupportedRow: {
    name: 'Remada com halteres no banco inclinado',
    description:
      'Deite-se de bruços em um banco a cerca de 40 graus, braços pendurados. Puxe os halteres até os lados do corpo, aperte as escápulas e desça devagar. Erro comum: tirar o peito do banco.',
  },
  seatedCableRow: {
    name: 'Remada baixa na polia',
    description:
      'Sente-se com o tronco ereto e os joelhos soltos e deixe o cabo alongar as costas. Puxe até a barriga com o peito aberto e volte devagar, levando as mãos à frente. Erro comum: balançar o tronco para a frente e para trás.',
  },
  machineRow: {
    name: 'Remada na máquina',
    description:
      'Ajuste o apoio do peito para alcançar os pegadores por pouco, com os braços estendidos. Puxe os cotovelos para trás do tronco, segure um instante e volte devagar. Erro comum: encolher os ombros em direção às orelhas.',
  },
  latPulldown: {
    name: 'Puxada frontal',
    description:
      'Segure a barra além da largura dos ombros e trave as coxas embaixo do apoio. Puxe até a parte alta do peito, cotovelos para baixo, e deixe a barra subir até alongar. Erro comum: jogar o tronco para trás e transformar a puxada em remada.',
  },
  neutralGripPulldown: {
    name: 'Puxada com pegada neutra',
    description:
      'Segure o puxador estreito com as palmas frente a frente e sente-se com o tronco ereto. Puxe até a parte alta do peito e volte até estender os braços. Erro comum: parar no meio da subida, justo onde as costas alongariam.',
  },
  pullUp: {
    name: 'Barra fixa',
    description:
      'Pendure-se na barra, palmas para a frente, mãos um pouco além da largura dos ombros. Puxe o peito em direção à barra até o queixo passar dela e desça até o fim. Erro comum: dar impulso com as pernas.',
  },
  chinUp: {
    name: 'Barra fixa com pegada supinada',
    description:
      'Pendure-se na barra com as palmas viradas para você, mãos na largura dos ombros. Suba até o queixo passar da barra e desça até estender os braços. Erro comum: fazer só a metade de cima do movimento.',
  },
  assistedPullUp: {
    name: 'Barra fixa assistida',
    description:
      'Escolha quanto peso a máquina tira de você e ajoelhe-se no apoio com os braços estendidos. Suba até o queixo passar dos pegadores e desça devagar. Erro comum: nunca diminuir a ajuda.',
  },
  invertedRow: {
    name: 'Remada invertida',
    description:
      'Pendure-se com o corpo reto embaixo de uma barra na altura do quadril; com os joelhos dobrados fica mais fácil. Puxe o peito até a barra e desça até estender os braços. Erro comum: deixar o quadril cair.',
  },
  straightArmPulldown: {
    name: 'Pulldown com braços estendidos',
    description:
      'De frente para a polia alta, dê um passo para trás e incline um pouco o tronco, braços estendidos. Leve a barra em arco até as coxas e deixe-a subir até a altura dos olhos. Erro comum: dobrar os cotovelos e empurrar a barra para baixo.',
  },
  facePull: {
    name: 'Face pull',
    description:
      'Coloque a corda na altura do rosto e recue até estender os braços. Puxe em direção à testa, mãos afastadas e polegares para trás. Erro comum: usar tanto peso que vira uma remada no pescoço.',
  },
  bandPullApart: {
    name: 'Crucifixo inverso com elástico',
    description:
      'Segure o elástico na frente do peito com os braços estendidos e os ombros baixos. Afaste as mãos até o elástico tocar o peito e volte devagar. Erro comum: arquear a lombar para abrir mais o elástico.',
  },
  barbellShrug: {
    name: 'Encolhimento de ombros com barra',
    description:
      'De pé, deixe a barra pendurada na frente das coxas. Suba os ombros em linha reta em direção às orelhas, segure um instante e desça. Erro comum: girar os ombros.',
  },
  dumbbellShrug: {
    name: 'Encolhimento de ombros com halteres',
    description:
      'De pé, tronco ereto, um halter em cada mão ao lado do corpo. Suba os ombros o máximo que puder, segure um instante e desça até o fim. Erro comum: dobrar os braços para ajudar.',
  },
  backExtension: {
    name: 'Extensão lombar',
    description:
      'Ajuste o apoio logo abaixo dos ossos do quadril e deixe o tronco pendurado. Suba até o corpo formar uma linha reta e desça devagar. Erro comum: subir no embalo e passar da linha reta.',
  },
  overheadPress: {
    name: 'Desenvolvimento com barra',
    description:
      'Apoie a barra na frente dos ombros, cotovelos embaixo dela, glúteos firmes. Empurre reto para cima, perto do rosto, e termine com a cabeça entre os braços. Erro comum: jogar o tronco para trás e empurrar com o peito.',
  },
  seatedDumbbellPress: {
    name: 'Desenvolvimento com halteres sentado',
    description:
      'Sente-se com o encosto quase na vertical e os halteres ao lado das orelhas. Empurre até estender os braços e desça até a altura das orelhas. Erro comum: arquear a lombar e tirá-la do encosto.',
  },
  arnoldPress: {
    name: 'Desenvolvimento Arnold',
    description:
      'Segure os halteres na frente do queixo com as palmas viradas para você. Abra os cotovelos e gire as palmas para a frente enquanto empurra; na descida, faça o contrário. Erro comum: girar primeiro e empurrar depois, em vez de fazer tudo junto.',
  },
  machineShoulderPress: {
    name: 'Desenvolvimento na máquina',
    description:
      'Ajuste o assento para que os pegadores comecem na altura dos ombros. Empurre até quase estender os braços e desça até as mãos chegarem à altura das orelhas. Erro comum: parar no alto e nunca usar a parte de baixo do movimento.',
  },
  pushPress: {
    name: 'Push press',
    description:
      'Apoie a barra na frente dos ombros, pés embaixo do quadril. Flexione os joelhos e desça reto um palmo, impulsione com as pernas e termine com os braços. Erro comum: ir para a ponta dos pés na descida.',
  },
  landminePress: {
    name: 'Desenvolvimento landmine unilateral',
    description:
      'Segure na altura do ombro a ponta de uma barra ancorada no chão, com o pé oposto à frente. Empurre para cima e para a frente, deixe a escápula acompanhar e volte devagar. Erro comum: girar o tronco para empurrar a barra.',
  },
  kettlebellPress: {
    name: 'Desenvolvimento unilateral com kettlebell',
    description:
      'Segure o kettlebell no ombro com o punho reto e o abdômen firme. Empurre até o braço ficar ao lado da orelha e desça do mesmo jeito. Erro comum: inclinar o corpo para o lado oposto ao peso.',
  },
  pikePushUp: {
    name: 'Flexão pike',
    description:
      'Na posição de flexão, aproxime os pés das mãos até o quadril ficar alto. Desça a cabeça até o chão, à frente das mãos, e empurre de volta. Erro comum: baixar o quadril até virar uma flexão comum.',
  },
  handstandPushUp: {
    name: 'Flexão em parada de mão',
    description:
      'Suba em parada de mão contra a parede, com as mãos a um palmo dela. Desça a cabeça até o chão, à frente das mãos, e empurre até estender os braços. Erro comum: cair sobre a cabeça em vez de controlar a descida.',
  },
  lateralRaise: {
    name: 'Elevação lateral com halteres',
    description:
      'De pé, halteres ao lado do corpo e cotovelos levemente flexionados. Suba os braços pelos lados até a altura dos ombros, guiando com os cotovelos, e desça devagar. Erro comum: jogar o peso para cima com o quadril.',
  },
  cableLateralRaise: {
    name: 'Elevação lateral na polia',
    description:
      'Fique de lado para a polia baixa e segure o puxador com a mão mais distante. Suba o braço pelo lado até a altura do ombro e desça até o cabo levá-lo para a frente do corpo. Erro comum: encolher o ombro para subir o peso.',
  },
  machineLateralRaise: {
    name: 'Elevação lateral na máquina',
    description:
      'Ajuste o assento para alinhar os ombros com o eixo da máquina. Empurre os apoios com os cotovelos até a altura dos ombros e desça devagar. Erro comum: puxar com as mãos em vez de empurrar com os cotovelos.',
  },
  frontRaise: {
    name: 'Elevação frontal com halteres',
    description:
      'De pé, halteres na frente das coxas. Suba os braços à frente até a altura dos olhos e desça com controle. Erro comum: jogar o tronco para trás e levantar no embalo.',
  },
  rearDeltFly: {
    name: 'Crucifixo inverso com halteres',
    description:
      'Incline o tronco até o peito apontar para o chão, braços pendurados e cotovelos soltos. Abra os braços para os lados até a altura dos ombros e desça devagar. Erro comum: puxar os cotovelos para trás como em uma remada.',
  },
  reversePecDeck: {
    name: 'Crucifixo inverso na máquina',
    description:
      'Sente-se com o peito no apoio e os pegadores na altura dos ombros. Abra os braços até alinhá-los com o corpo e volte devagar. Erro comum: juntar primeiro as escápulas e passar o trabalho para as costas.',
  },
  uprightRow: {
    name: 'Remada alta com barra',
    description:
      'Segure a barra na frente das coxas, mãos pelo menos na largura dos ombros. Puxe os cotovelos para cima e para fora até a altura dos ombros e desça devagar. Erro comum: fechar a pegada e puxar até o queixo, o que pinça os ombros.',
  },
  backSquat: {
    name: 'Agachamento com barra',
    description:
      'Apoie a barra na parte alta das costas, não no pescoço; pés na largura dos ombros, pontas um pouco para fora. Desça entre os calcanhares até o quadril ficar abaixo dos joelhos e suba reto. Erro comum: deixar os joelhos caírem para dentro.',
  },
  frontSquat: {
    name: 'Agachamento frontal',
    description:
      'Apoie a barra na frente dos ombros com os cotovelos altos. Agache reto para baixo com o peito erguido e suba empurrando os cotovelos para cima. Erro comum: baixar os cotovelos e deixar a barra rolar para a frente.',
  },
  gobletSquat: {
    name: 'Agachamento goblet',
    description:
      'Segure um halter na vertical contra o peito, pés na largura dos ombros. Agache até os cotovelos passarem entre os joelhos e suba com o peito erguido. Erro comum: tirar os calcanhares do chão.',
  },
  legPress: {
    name: 'Leg press',
    description:
      'Pés no meio da plataforma, na largura do quadril, lombar colada no encosto. Desça até dobrar bem os joelhos e empurre sem travá-los. Erro comum: descer tanto que o quadril enrola e sai do encosto.',
  },
  hackSquat: {
    name: 'Agachamento hack',
    description:
      'Ombros embaixo dos apoios, costas no encosto, pés no meio da plataforma. Desça o máximo que puder sem levantar os calcanhares e empurre de volta. Erro comum: encurtar a descida para usar mais carga.',
  },
  bulgarianSplitSquat: {
    name: 'Agachamento búlgaro',
    description:
      'Apoie o pé de trás em um banco e deixe o da frente um passo longo adiante. Desça reto até o joelho de trás quase tocar o chão e empurre para subir. Erro comum: dar impulso com a perna de trás.',
  },
  walkingLunge: {
    name: 'Passada com halteres',
    description:
      'De pé, um halter em cada mão e espaço à frente. Dê um passo longo, desça até o joelho de trás quase tocar o chão e emende o passo seguinte. Erro comum: pisar como na corda bamba e perder o equilíbrio.',
  },
  reverseLunge: {
    name: 'Afundo reverso com halteres',
    description:
      'De pé, pés na largura do quadril, um halter em cada mão. Dê um passo para trás, desça até o joelho de trás quase tocar o chão e volte com a força da perna da frente. Erro comum: deixar o calcanhar da frente subir.',
  },
  stepUp: {
    name: 'Subida no banco com halteres',
    description:
      'Apoie o pé inteiro em um banco mais ou menos na altura do joelho. Suba com essa perna, sem impulso da outra, e desça devagar. Erro comum: saltar com o pé de baixo.',
  },
  legExtension: {
    name: 'Cadeira extensora',
    description:
      'Alinhe os joelhos com o eixo da máquina, apoio logo acima dos pés. Estenda as pernas por completo, segure um instante e desça devagar. Erro comum: chutar o peso para cima.',
  },
  romanianDeadlift: {
    name: 'Levantamento terra romeno com barra',
    description:
      'De pé, barra junto ao quadril, joelhos soltos e escápulas baixas. Leve o quadril para trás com a barra rente às pernas até os posteriores da coxa segurarem a descida; suba. Erro comum: dobrar os joelhos para descer mais.',
  },
  dumbbellRomanianDeadlift: {
    name: 'Levantamento terra romeno com halteres',
    description:
      'De pé, halteres na frente das coxas, joelhos soltos. Leve o quadril para trás com as costas retas até alongar os posteriores da coxa e suba. Erro comum: curvar as costas para encostar no chão.',
  },
  sumoDeadlift: {
    name: 'Levantamento terra sumô',
    description:
      'Abra bem os pés, pontas para fora, canelas junto à barra, e segure-a por dentro dos joelhos. Empurre o chão para os lados com os pés, mantenha o peito alto e suba com a barra. Erro comum: deixar o quadril subir antes.',
  },
  trapBarDeadlift: {
    name: 'Levantamento terra com barra hexagonal',
    description:
      'Fique no centro da barra hexagonal e segure as alças com as costas retas. Empurre o chão até ficar totalmente de pé e desça com controle. Erro comum: jogar o tronco para trás no alto.',
  },
  goodMorning: {
    name: 'Bom dia com barra',
    description:
      'Apoie uma barra leve na parte alta das costas, como no agachamento, joelhos soltos. Leve o quadril para trás até o tronco ficar quase paralelo ao chão e suba. Erro comum: começar com carga demais e curvar as costas.',
  },
  lyingLegCurl: {
    name: 'Mesa flexora',
    description:
      'Deite-se de bruços com os joelhos logo depois da borda e o apoio acima dos calcanhares. Puxe os calcanhares até os glúteos e desça devagar. Erro comum: tirar o quadril do banco.',
  },
  seatedLegCurl: {
    name: 'Cadeira flexora',
    description:
      'Alinhe os joelhos com o eixo da máquina e trave o apoio das coxas. Puxe os calcanhares para baixo do assento e estenda as pernas devagar. Erro comum: deixar o peso voltar de uma vez.',
  },
  nordicCurl: {
    name: 'Flexão nórdica',
    description:
      'Ajoelhe-se em um colchonete com os tornozelos presos e o quadril estendido. Desça para a frente o mais devagar que puder, apoie as mãos e empurre de volta. Erro comum: dobrar o quadril para facilitar.',
  },
  standingCalfRaise: {
    name: 'Panturrilha em pé',
    description:
      'Apoie a parte da frente dos pés na borda, ombros embaixo dos apoios. Desça os calcanhares até alongar as panturrilhas e suba o máximo que puder. Erro comum: quicar embaixo.',
  },
  seatedCalfRaise: {
    name: 'Panturrilha sentado',
    description:
      'Sente-se com os apoios nas coxas, perto dos joelhos, e os calcanhares livres. Desça os calcanhares, segure o alongamento um instante e suba até a ponta dos pés. Erro comum: fazer meias repetições rápidas.',
  },
  hipAdduction: {
    name: 'Cadeira adutora',
    description:
      'Sente-se com o tronco ereto, apoios por dentro dos joelhos, e comece em uma abertura ampla, mas confortável. Feche as pernas, segure um instante e abra devagar. Erro comum: deixar o peso abrir as pernas de uma vez.',
  },
  bodyweightSquat: {
    name: 'Agachamento com peso corporal',
    description:
      'De pé, pés na largura dos ombros e braços à frente. Agache até o quadril ficar abaixo dos joelhos e suba. Erro comum: cair para a ponta dos pés.',
  },
  wallSit: {
    name: 'Cadeirinha na parede',
    description:
      'Encoste as costas na parede e desça até os joelhos formarem um ângulo reto. Segure a posição, mantenha as costas inteiras na parede e continue respirando. Erro comum: apoiar as mãos nas coxas.',
  },
  kettlebellSwing: {
    name: 'Swing com kettlebell',
    description:
      'Fique um passo atrás do kettlebell, incline o tronco a partir do quadril e puxe o peso para trás entre as pernas. Estenda o quadril com força para o kettlebell flutuar até a altura do peito e deixe-o voltar. Erro comum: agachar e levantar o peso com os braços.',
  },
  barbellCurl: {
    name: 'Rosca direta com barra',
    description:
      'De pé, segure a barra com os braços estendidos, palmas para a frente, cotovelos junto ao corpo. Suba a barra até a parte alta do peito e desça até estender os braços. Erro comum: embalar a barra jogando o tronco para trás.',
  },
  ezBarCurl: {
    name: 'Rosca direta com barra W',
    description:
      'Segure a barra W nas partes inclinadas, cotovelos junto ao corpo. Suba mexendo só os antebraços e desça devagar. Erro comum: deixar os cotovelos irem para a frente.',
  },
  dumbbellCurl: {
    name: 'Rosca direta com halteres',
    description:
      'De pé, halteres ao lado do corpo, palmas para dentro. Suba girando as palmas para cima e desça até estender os braços. Erro comum: cortar a metade de baixo do movimento.',
  },
  inclineDumbbellCurl: {
    name: 'Rosca inclinada com halteres',
    description:
      'Encoste-se em um banco a cerca de 60 graus e deixe os braços pendurados. Suba os halteres mexendo só os antebraços e desça até alongar por completo. Erro comum: levar os cotovelos à frente e perder o alongamento.',
  },
  hammerCurl: {
    name: 'Rosca martelo',
    description:
      'De pé, halteres ao lado do corpo, polegares para a frente. Suba com os polegares para cima o tempo todo e desça devagar. Erro comum: embalar o peso com o quadril.',
  },
  preacherCurl: {
    name: 'Rosca Scott',
    description:
      'Ajuste o assento para que as axilas fiquem apoiadas no alto do banco. Suba a barra até os antebraços ficarem na vertical e desça até quase estender os braços. Erro comum: soltar o peso no fim da descida.',
  },
  concentrationCurl: {
    name: 'Rosca concentrada',
    description:
      'Sente-se e apoie a parte de trás do braço na parte interna da coxa. Suba o halter até o ombro, contraia e desça até o fim. Erro comum: puxar o ombro para trás para ajudar.',
  },
  cableCurl: {
    name: 'Rosca na polia baixa',
    description:
      'Fique perto da polia baixa com a barra nas duas mãos, palmas para cima. Suba até a parte alta do peito sem mexer os cotovelos e resista ao cabo na descida. Erro comum: ficar tão longe que o cabo puxa você para a frente.',
  },
  ropeHammerCurl: {
    name: 'Rosca martelo com corda',
    description:
      'Prenda a corda na polia baixa e segure-a com os polegares para cima. Suba até os ombros, abra um pouco as pontas e desça devagar. Erro comum: dobrar os punhos para terminar o movimento.',
  },
  bandCurl: {
    name: 'Rosca com elástico',
    description:
      'Pise no elástico com os dois pés e segure as pontas, palmas para a frente. Suba as mãos até os ombros e desça devagar, resistindo ao elástico. Erro comum: juntar tanto os pés que o elástico fica frouxo embaixo.',
  },
  closeGripBenchPress: {
    name: 'Supino fechado',
    description:
      'Deite-se como no supino e segure a barra na largura dos ombros. Desça até a parte baixa do peito com os cotovelos fechados e empurre. Erro comum: fechar tanto a pegada que os punhos doem.',
  },
  tricepsPushdown: {
    name: 'Tríceps pulley',
    description:
      'Fique de frente para a polia alta, barra na altura do peito, cotovelos junto ao corpo. Empurre para baixo até estender os braços e deixe a barra subir até o peito. Erro comum: debruçar-se sobre a barra e empurrar com os ombros.',
  },
  ropePushdown: {
    name: 'Tríceps corda',
    description:
      'Segure a corda na polia alta com os cotovelos junto ao corpo. Empurre para baixo, abra as pontas ao lado das coxas e volte sem mexer os cotovelos. Erro comum: deixar os cotovelos irem para cima e para a frente.',
  },
  overheadCableExtension: {
    name: 'Tríceps francês na polia',
    description:
      'Fique de costas para a polia, corda atrás da cabeça, um pé à frente. Estenda os braços para cima e para a frente e deixe os antebraços descerem até alongar. Erro comum: abrir demais os cotovelos.',
  },
  skullCrusher: {
    name: 'Tríceps testa com barra W',
    description:
      'Deite-se em um banco com a barra acima da testa, braços um pouco inclinados para trás. Dobre só os cotovelos até a barra passar logo atrás da cabeça e estenda. Erro comum: mexer os braços inteiros até virar um supino.',
  },
  dumbbellOverheadExtension: {
    name: 'Tríceps francês com halter',
    description:
      'Sente-se com o tronco ereto e segure um halter acima da cabeça, as duas mãos embaixo da anilha de cima. Desça atrás da cabeça com os cotovelos apontando para cima e estenda os braços. Erro comum: arquear a lombar.',
  },
  dumbbellKickback: {
    name: 'Tríceps coice',
    description:
      'Incline o tronco e mantenha os cotovelos altos, na linha do corpo. Estenda os braços por completo, segure um instante e dobre de novo. Erro comum: balançar o braço inteiro.',
  },
  benchDip: {
    name: 'Tríceps banco',
    description:
      'Apoie as mãos na borda de um banco atrás de você, pernas à frente, quadril perto do banco. Dobre os cotovelos até o ângulo reto e empurre até estender os braços. Erro comum: descer tanto que os ombros doem.',
  },
  assistedDip: {
    name: 'Mergulho assistido',
    description:
      'Escolha quanto peso a máquina tira de você, ajoelhe-se no apoio e mantenha o tronco ereto. Desça até os cotovelos formarem um ângulo reto e empurre. Erro comum: inclinar-se para a frente e passar o trabalho para o peito.',
  },
  diamondPushUp: {
    name: 'Flexão diamante',
    description:
      'Posição de flexão, polegares e indicadores se tocando embaixo do peito. Desça o peito até as mãos com os cotovelos fechados e empurre. Erro comum: deixar os cotovelos abrirem.',
  },
  wristCurl: {
    name: 'Rosca de punho com barra',
    description:
      'Apoie os antebraços em um banco, palmas para cima, punhos logo depois da borda. Deixe a barra rolar até os dedos, feche as mãos e suba os punhos. Erro comum: tirar os antebraços do banco.',
  },
  reverseWristCurl: {
    name: 'Rosca de punho inversa com halteres',
    description:
      'Apoie os antebraços em um banco, palmas para baixo, punhos logo depois da borda. Suba o dorso das mãos o máximo que puder e desça devagar. Erro comum: usar mais peso do que os punhos conseguem levar até o alto.',
  },
  reverseCurl: {
    name: 'Rosca inversa com barra',
    description:
      'Segure a barra com as palmas para baixo, mãos na largura dos ombros. Suba com os punhos retos e os cotovelos parados e desça devagar. Erro comum: deixar os punhos caírem.',
  },
  farmersWalk: {
    name: 'Caminhada do fazendeiro',
    description:
      'Pegue dois halteres pesados com as costas retas e fique de pé, tronco ereto. Ande com passos curtos e rápidos, ombros baixos, até acabar o tempo. Erro comum: inclinar-se para a frente quando a pegada cansa.',
  },
  deadHang: {
    name: 'Suspensão na barra',
    description:
      'Segure a barra na largura dos ombros, com os polegares em volta dela. Pendure-se com os braços estendidos, continue respirando e desça antes que a pegada abra. Erro comum: balançar ou despencar da barra.',
  },
  crunch: {
    name: 'Abdominal',
    description:
      'Deite-se de costas, joelhos dobrados, mãos ao lado da cabeça. Enrole o tronco até tirar as escápulas do chão, solte o ar e desenrole. Erro comum: puxar o pescoço.',
  },
  cableCrunch: {
    name: 'Abdominal na polia',
    description:
      'Ajoelhe-se de frente para a polia alta e segure a corda ao lado da cabeça. Curve as costas e leve os cotovelos em direção às coxas, quadril parado; suba devagar. Erro comum: dobrar só o quadril, com as costas retas.',
  },
  declineSitUp: {
    name: 'Abdominal no banco declinado',
    description:
      'Prenda os pés e cruze os braços no peito, com uma anilha se ficar fácil demais. Suba enrolando o tronco da cabeça ao quadril e desenrole devagar. Erro comum: jogar os braços à frente para pegar impulso.',
  },
  reverseCrunch: {
    name: 'Abdominal reverso',
    description:
      'Deite-se de costas, joelhos acima do quadril, mãos no chão. Enrole a pelve em direção às costelas e desça devagar. Erro comum: balançar as pernas em vez de enrolar a pelve.',
  },
  hangingKneeRaise: {
    name: 'Elevação de joelhos na barra',
    description:
      'Pendure-se na barra com os braços estendidos e as pernas paradas. Leve os joelhos ao peito, enrole a pelve e desça as pernas devagar. Erro comum: emendar as repetições no balanço.',
  },
  hangingLegRaise: {
    name: 'Elevação de pernas na barra',
    description:
      'Pendure-se na barra com os braços e as pernas estendidos. Suba as pernas pelo menos até a altura do quadril, enrole a pelve e desça devagar. Erro comum: subir só as pernas, sem enrolar a pelve.',
  },
  bicycleCrunch: {
    name: 'Abdominal bicicleta',
    description:
      'Deite-se de costas, escápulas fora do chão, mãos ao lado da cabeça. Gire um ombro em direção ao joelho oposto enquanto estende a outra perna; depois troque de lado. Erro comum: fazer com pressa e girar só os cotovelos.',
  },
  russianTwist: {
    name: 'Rotação russa',
    description:
      'Sente-se com o tronco inclinado para trás e a coluna reta e segure um peso na frente do peito. Gire o peito de um lado para o outro e deixe o peso acompanhar. Erro comum: mexer só os braços.',
  },
  abWheelRollout: {
    name: 'Roda abdominal',
    description:
      'Ajoelhe-se com a roda embaixo dos ombros e encaixe o quadril. Role para a frente até onde as costas continuarem retas e volte puxando com o abdômen. Erro comum: deixar a lombar afundar.',
  },
  deadBug: {
    name: 'Dead bug',
    description:
      'Deite-se de costas, braços para cima, joelhos acima do quadril, lombar colada no chão. Desça o braço e a perna opostos soltando o ar, volte e troque de lado. Erro comum: deixar a lombar sair do chão.',
  },
  pallofPress: {
    name: 'Pallof press',
    description:
      'Fique de lado para uma polia na altura do peito e segure o puxador com as duas mãos junto ao peito. Estenda os braços à frente, segure por duas respirações e volte. Erro comum: deixar o cabo girar o tronco.',
  },
  plank: {
    name: 'Prancha',
    description:
      'Cotovelos embaixo dos ombros, corpo em linha reta, glúteos firmes. Segure a posição, empurre o chão e continue respirando. Erro comum: deixar o quadril cair ou subir demais.',
  },
  sidePlank: {
    name: 'Prancha lateral',
    description:
      'Deite-se de lado com o cotovelo embaixo do ombro e os pés juntos. Suba o quadril até o corpo formar uma linha reta e segure; depois troque de lado. Erro comum: rolar o ombro de cima para a frente.',
  },
  hipThrust: {
    name: 'Elevação pélvica com barra',
    description:
      'Parte alta das costas no banco, barra com proteção sobre o quadril, canelas na vertical no alto do movimento. Suba o quadril até o tronco ficar paralelo ao chão, costelas baixas, e desça com controle. Erro comum: arquear as costas em vez de estender o quadril.',
  },
  machineHipThrust: {
    name: 'Elevação pélvica na máquina',
    description:
      'Prenda o cinto sobre o quadril e posicione os pés para terminar com as canelas na vertical. Suba o quadril, contraia um instante e desça devagar. Erro comum: empurrar com a ponta dos pés.',
  },
  gluteBridge: {
    name: 'Ponte de glúteos',
    description:
      'Deite-se de costas com os pés no chão, perto dos glúteos. Empurre com os calcanhares até o corpo ficar reto dos joelhos aos ombros. Erro comum: abrir as costelas e arquear as costas.',
  },
  singleLegGluteBridge: {
    name: 'Ponte de glúteos unilateral',
    description:
      'Deite-se de costas com um pé no chão e a outra perna no ar. Suba o quadril com uma perna só, mantenha-o nivelado e desça devagar. Erro comum: deixar cair o lado livre do quadril.',
  },
  cableGluteKickback: {
    name: 'Coice na polia',
    description:
      'Prenda a tornozeleira, fique de frente para a polia baixa e incline um pouco o tronco. Leve a perna para trás até estender o quadril e volte devagar. Erro comum: arquear as costas para jogar a perna mais alto.',
  },
  hipAbduction: {
    name: 'Cadeira abdutora',
    description:
      'Sente-se com os apoios por fora dos joelhos; incline o tronco à frente para trabalhar mais a parte alta dos glúteos. Abra os joelhos, segure um instante e feche devagar. Erro comum: deixar o peso fechar as pernas de uma vez.',
  },
  lateralBandWalk: {
    name: 'Caminhada lateral com elástico',
    description:
      'Coloque um elástico curto em volta das pernas, acima dos joelhos, e desça um quarto de agachamento. Ande de lado com o elástico esticado e as pontas dos pés para a frente; depois volte. Erro comum: juntar os pés e deixar o elástico frouxo.',
  },
  cablePullThrough: {
    name: 'Pull through na polia',
    description:
      'Fique de costas para a polia baixa e pegue a corda entre as pernas. Leve o quadril para trás até alongar os posteriores da coxa e empurre-o para a frente. Erro comum: puxar a corda com os braços.',
  },
}

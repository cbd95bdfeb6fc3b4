/**
 * Stores the Portuguese release notes, grouped by major version, then by release, then by numbered
 * item. Every item is a pair of keys with the same number, such as 1_title and 1_description, and
 * a reader walks the numbers to build the list. The two major versions use different containers:
 * '3' is an object with string keys and '4' is an array, so code that goes through both must cope
 * with each shape. The remaining entries are the headings and the link text around the list.
 */
export const whats_new = {
  changelog: {
    '3': {
      '1': {
        '1_description':
          'Adicione seus elásticos com cor e resistência e escolha-os ao registrar uma série. Dá para combinar até cinco.',
        '1_title': 'Elásticos',
        '2_description':
          'Digite a carga e veja quais anilhas vão em cada lado da barra. Você também pode informar as anilhas da sua academia.',
        '2_title': 'Montar a barra',
        '3_description':
          'Escolha quando receber o lembrete de peso e medidas: todo dia, toda semana ou todo mês.',
        '3_title': 'Lembretes',
      },
      '2': {
        '1_description':
          'Junte exercícios em uma supersérie e registre rodada por rodada. Mude a ordem quando quiser.',
        '1_title': 'Superséries',
        '2_description':
          'Marque uma série como aquecimento ou dropset. O aquecimento tem sua própria letra, e as séries válidas ficam fáceis de contar.',
        '2_title': 'Tipos de série',
        '3_description':
          'O timer de descanso agora soa nos últimos 3 segundos, para você guardar o celular entre as séries.',
        '3_title': 'Som do timer',
        '4_description':
          'Anote a posição do banco, a pegada ou o que quiser lembrar. As notas ficam logo abaixo do exercício.',
        '4_title': 'Notas do exercício',
      },
      '3': {
        '1_description':
          'Guarde as rotinas em pastas e mova-as quando quiser. As que não têm pasta ficam no topo da lista.',
        '1_title': 'Pastas de rotinas',
        '2_description':
          'Segure o ícone do app para iniciar uma rotina, adicionar seu peso ou abrir uma calculadora.',
        '2_title': 'Atalhos na tela inicial',
      },
      '4': {
        '1_description':
          'Exporte os treinos de qualquer período em CSV e abra na sua planilha. A exportação fica nos ajustes.',
        '1_title': 'Exportar para CSV',
      },
      '5': {
        '1_description':
          'Registre o esforço da série em RIR ou RPE. Escolha a escala nos ajustes do treino, com emojis se quiser.',
        '1_title': 'RIR e RPE',
        '2_description':
          'Informe sua última série e veja que carga usar com outro número de repetições e outro esforço.',
        '2_title': 'Calculadora de RIR/RPE',
      },
      '6': {
        '1_description':
          'Planeje semanas à frente e saiba sempre qual é o próximo treino. Siga seu plano ou escolha um pronto.',
        '1_title': 'Planos de treino',
        '2_description':
          'Divida o plano em blocos e semanas. Duplique uma semana, reordene ou mova os treinos sem digitar tudo de novo.',
        '2_title': 'Blocos e semanas',
        '3_description':
          'Cada vez que você segue um plano, ele vira uma sessão com progresso próprio. Dá para abandonar e retomar depois.',
        '3_title': 'Sessões do plano',
        '4_description':
          'Defina a intensidade por RIR, RPE ou porcentagem do 1RM e deixe o app calcular a carga de cada série.',
        '4_title': 'Indicador de carga',
        '5_description':
          'Planeje a cadência de cada série e veja-a no treino. Ative a coluna nos ajustes do treino.',
        '5_title': 'Cadência',
      },
      '7': {
        '1_description':
          'Veja de relance os músculos treinados. Quanto mais volume, mais forte a cor do músculo.',
        '1_title': 'Mapa muscular',
        '2_description':
          'Meça cintura, braços, pernas e mais, e veja a evolução. Oculte as medidas que não usa.',
        '2_title': 'Medidas corporais',
        '3_description':
          'Abra o calendário do histórico para ver os dias em que treinou e toque em um para abrir o treino.',
        '3_title': 'Calendário de treinos',
      },
      '8': {
        '1_description':
          'Mostre quem você é com foto, bio e links das suas redes. Torne o perfil privado quando quiser.',
        '1_title': 'Perfil público',
        '2_description':
          'Siga seus amigos e veja os últimos treinos deles no feed, com exercícios, volume e recordes.',
        '2_title': 'Feed',
        '3_description':
          'Incentive seus amigos com uma curtida ou pergunte sobre o treino em um comentário.',
        '3_title': 'Comentários e curtidas',
        '4_description':
          'Envie o link do seu perfil a quem quiser. Funciona até para quem ainda não usa o app.',
        '4_title': 'Compartilhe seu perfil',
        '5_description':
          'Compartilhe uma imagem dos músculos treinados e o resumo do treino em qualquer app.',
        '5_title': 'Compartilhe seu treino',
        '6_description':
          'Seguidores, comentários e convites agora ficam em uma só lista. Deslize para excluir ou marque tudo como lido.',
        '6_title': 'Lista de notificações',
        '7_description':
          'Decida quem vê seu perfil e quais novidades quer receber, em uma só tela.',
        '7_title': 'Ajustes de privacidade',
      },
      '9': {
        '1_description':
          'O app sugere a carga da próxima série pelos resultados anteriores e pelo RIR ou RPE. Ative nos ajustes do treino.',
        '1_title': 'Sugestões de carga',
      },
      '10': {
        '1_description':
          'Veja o descanso e a próxima série na tela bloqueada do iPhone, sem desbloquear entre as séries.',
        '1_title': 'Timer na tela bloqueada',
      },
      '11': {
        '1_description':
          'Teste a carga máxima que você levanta uma vez. O plano usa o resultado para calcular as cargas.',
        '1_title': 'Teste de carga máxima',
      },
      '12': {
        '1_description':
          'O Trenvo agora fala onze idiomas, incluindo japonês, chinês e árabe. Escolha o seu nos ajustes.',
        '1_title': 'Mais idiomas',
        '2_description':
          'Escolha seu visual entre os novos temas escuros e claros. O app alterna junto com o celular.',
        '2_title': 'Novos temas',
        '3_description':
          'Conhece os exercícios em inglês? Mostre os nomes em inglês com um toque nos ajustes.',
        '3_title': 'Nomes dos exercícios em inglês',
        '4_description':
          'Máquina ocupada? Troque o exercício por outro para os mesmos músculos, sem sair do treino.',
        '4_title': 'Exercícios alternativos',
      },
      '13': {
        '1_description':
          'Escolha uma métrica por exercício, como 1RM ou diferença de volume, e veja-a ao lado de cada série.',
        '1_title': 'Métricas no diário',
        '2_description':
          'Decida quais colunas ver no diário de treino. Dá para mostrar até quatro.',
        '2_title': 'Escolha suas colunas',
        '3_description':
          'Compare até três curvas, como 1RM, volume e repetições, e veja o quanto evoluiu.',
        '3_title': 'Gráficos de exercício',
        '4_description':
          'Mude a carga com um toque no teclado do treino. Defina os incrementos para barras, halteres e máquinas.',
        '4_title': 'Botões de mais e menos',
        '5_description':
          'A tela pode ficar ligada enquanto o treino estiver aberto. A opção fica nos ajustes do treino.',
        '5_title': 'Manter a tela ligada',
      },
    },
    '4': [
      {
        '1_description':
          'O Trenvo agora também é para treinadores. Com uma conta de treinador, você pode:\n• convidar alunos e acompanhar o progresso\n• atribuir planos de treino\n• registrar treinos junto com os alunos',
        '1_title': 'Modo treinador',
        '2_description':
          'Escreva para amigos, treinador ou alunos direto no app. Você vê quando a mensagem foi lida.',
        '2_title': 'Conversas',
        '3_description':
          'Envie um treino, uma rotina ou um plano inteiro na conversa. A outra pessoa pode salvar e começar na hora.',
        '3_title': 'Envie treinos nas conversas',
        '4_description':
          'Abra o perfil do treinador para ver os planos atribuídos a você. Os detalhes de cada um trazem as notas dele.',
        '4_title': 'Planos do seu treinador',
        '5_description':
          'Treinadores podem guardar notas, lesões e datas de contato e pagamento de cada aluno em um só lugar.',
        '5_title': 'Notas sobre os alunos',
      },
      {
        '1_description':
          'Crie várias semanas de uma vez. Escolha o número de semanas e unidades, adicione os exercícios e o plano está pronto.',
        '1_title': 'Gerador de mesociclo',
        '2_description':
          'Salve uma semana como modelo e carregue-a em cada novo plano. Chega de digitar a mesma semana duas vezes.',
        '2_title': 'Modelos de microciclo',
        '3_description':
          'Treinadores agora podem guardar os planos em pastas e alternar entre lista e cartões.',
        '3_title': 'Pastas de planos',
        '4_description':
          'Procura um treinador? Busque no app, veja os serviços no perfil e peça acompanhamento com um toque.',
        '4_title': 'Busca de treinadores',
        '5_description':
          'Deixe novos clientes encontrarem você. Torne o perfil público nos ajustes de privacidade e complete-o com serviços, forma e local de atendimento para aparecer na busca.',
        '5_title': 'Encontre novos clientes',
      },
      {
        '1_description':
          'A biblioteca está de cara nova. Agrupe os exercícios por parte do corpo ou tipo de carga e ache o certo em segundos.',
        '1_title': 'Nova biblioteca de exercícios',
        '2_description':
          'Toque em um músculo na figura para ver os exercícios dele. Combine com os filtros de parte do corpo e tipo de carga.',
        '2_title': 'Filtro por músculo',
        '3_description': 'Ordene os exercícios de A a Z, na biblioteca toda ou em cada grupo.',
        '3_title': 'Ordem alfabética',
        '4_description': 'Ordene por popularidade para ver no topo os exercícios mais feitos.',
        '4_title': 'Mais populares primeiro',
        '5_description':
          'Quer ver só os seus exercícios e os da nossa biblioteca? Oculte os dos outros com um toque.',
        '5_title': 'Oculte exercícios de outros',
      },
    ],
  },
  changelog_title: 'Histórico de versões',
  see_full_changelog: 'Ver todas as novidades',
  title: 'Novidades do {{app_name}}',
}
